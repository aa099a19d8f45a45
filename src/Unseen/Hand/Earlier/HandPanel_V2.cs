/*
 * Lays out one fan from the first found card, the skill and the hand cards, in this order from
 * place 0. RefreshHand first gives all widgets their data, then FitHand decides who gets a place
 * and moves them. The hand cards come from the pool of the base class, while the found card and
 * the skill are fixed widgets that are emptied or hidden instead. Cards being dragged are left
 * where the player holds them.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The second form of the hand: the found card and the skill stand in the fan, too. Battles use <see cref="HandPanel_V3"/>.</summary>
public class HandPanel_V2 : EarlierHandPanel
{
    /// <summary>The list of found cards.</summary>
    [Part] public SceneObject slotDeck = null!;
    [Part] public List<BattleCard> slotDeckCards = [];
    [Part] public Text countText = null!;
    [Part] public SceneObject trashCanPanel = null!;
    [Part] public SlotDeckHandCard slotDeckHandCard = null!;
    [Part] public BattleActiveSkillCard activeSkillCard = null!;

    /// <summary>Seconds.</summary>
    public float Card_ActiveCardToHandTime = 0.33f;

    public override void InitOnce()
    {
        base.InitOnce();
        slotDeckHandCard.Init(Panel.InitBattleCard, OnClick_ShowSlotDeck);
        Panel.InitBattleCard(activeSkillCard, container);
    }

    public override void Init()
    {
        base.Init();
        slotDeck.Active = trashCanPanel.Active = false;
    }

    /// <summary>
    /// Runs from Init and at the end of the game, too, so the two fixed cards are emptied along
    /// with the pooled ones.
    /// </summary>
    public override void ForceClearHand()
    {
        base.ForceClearHand();
        slotDeckHandCard.SetCard(null, [], []);
        activeSkillCard.SetData(null, null, EBattleCard1Type.None);
    }

    public void RefreshHand(PlayerBase player)
    {
        CalculateCards(player.cardControl.hands.Values);
        slotDeckHandCard.SetCard(player, [.. player.slotDeck.deck], Panel.slotCardIdxUsedThisTurn);
        // Leaves out the first found card, because the fan has a widget of its own for it.
        SlotDeckList.Show(slotDeckCards, countText, player, [.. player.slotDeck.deck.Skip(1)]);
        activeSkillCard.SetData(player, player.activeSkillCard, EBattleCard1Type.ActiveSkillCard);
        RefreshDeckTopCard(player.cardControl.PeekTopCard());
        // Comes last: it asks the found card and the skill whether they should show, which depends
        // on the data set above.
        FitHand();
    }

    public void SkillCardReadyAnimation(SkillCooldownDA cooldown, Action? onFinish) => Fly(ShowReadySkill(activeSkillCard, onFinish), onFinish);

    public void SetTrashCan(bool isOpen) => CardLooks.OpenTrashCan(trashCanPanel, isOpen);

    public void OnClick_ShowSlotDeck() => slotDeck.Active = true;

    public void OnClick_HideSlotDeck() => slotDeck.Active = false;

    private void FitHand()
    {
        var (showsFound, showsSkill) = (slotDeckHandCard.ShouldShow(), activeSkillCard.ShouldShow());
        // With both special cards shown, the skill takes place 1 and the hand starts at 2. With
        // the skill alone, they are 0 and 1.
        var skillPlace = showsFound ? 1 : 0;
        var firstPlace = skillPlace + (showsSkill ? 1 : 0);
        // Sized by the starting draw, not by the present number of cards, so the places don't
        // shift when a card is played.
        handCalculator.CalculateHand(firstPlace + GameDefinitions.Instance.STARTING_DRAW_CARDS_COUNT);
        if (showsFound) slotDeckHandCard.TakePlace(handCalculator, 0);
        if (!showsSkill) activeSkillCard.HideCard();
        else if (!activeSkillCard.isDragging)
        {
            activeSkillCard.BackToParent();
            activeSkillCard.ShowCard();
            activeSkillCard.MoveTo(handCalculator.GetPosition(skillPlace), handCalculator.GetAngle(skillPlace), Card_ActiveCardToHandTime);
        }
        foreach (var (index, widget) in currentHandCards.Values.Index())
        {
            // A dragged card still counts in the index, so its gap stays open and its neighbours
            // don't close up.
            if (!widget.isDragging) Place(widget, firstPlace + index);
        }
    }
}
