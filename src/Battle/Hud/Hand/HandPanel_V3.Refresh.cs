using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

// The hand as the battle has it now.
public partial class HandPanel_V3
{
    [Part] public GetCardEmphasizeTweener _dealer = null!;
    [NotCopied] private int _cacheMana;

    /// <summary>Cards that the last refresh has found in the hand for the first time.</summary>
    [NotCopied] private readonly List<NextGenerationBattleCard> newCards = [];

    public void RefreshHand(PlayerBase player)
    {
        CalculateHand(player);
        RefreshSlotDeck(player);
        RefreshActiveSkillCard(player);
        CalculateSequence();
        RefreshDeckTopCard(player).Forget();
        RefreshMana();
        FitHand();
    }

    /// <summary>Lays the fan out. Cards that are being dealt join it later.</summary>
    public void FitHand() => LayOut();

    /// <summary>Moves one card out of the fan or back, as it is selected or not. The skill's card doesn't join the hand before its button has filled.</summary>
    public void FitCard(BattleCardBehaviourBase widget)
    {
        if (widget is NextGenerationBattleCard { card: not null, IsPickedUp: false } card && !_dealer.Holds(card)) card.TakePlace();
        // A drag leaves the card in front.
        StackCards();
    }

    /// <summary>The same, but new cards are shown one after the other first.</summary>
    public void FitHandPlay()
    {
        _dealer.Deal(newCards);
        newCards.Clear();
        LayOut();
    }

    public void RefreshManaAnPlay(PlayerBase player)
    {
        foreach (var widget in currentHandCards.Values) widget.RefreshManaAndPlay(OwnPlayer);
    }

    private void CalculateHand(PlayerBase player)
    {
        var hands = player.cardControl.hands;
        newCards.Clear();
        foreach (var gone in currentHandCards.Keys.Where(index => !hands.ContainsKey(index)).ToList())
        {
            BackToPool(currentHandCards[gone]);
            currentHandCards.Remove(gone);
        }
        foreach (var (index, card) in hands)
        {
            if (currentHandCards.TryGetValue(index, out var known))
            {
                // A card can be changed into another while it is held.
                if (known.card != card) known.SetData(OwnPlayer, card, EBattleCard1Type.Hand);
                continue;
            }
            var widget = GetPooledInstance(deckTopCard.Transform.Position);
            widget.SetData(OwnPlayer, card, EBattleCard1Type.Hand);
            widget.SetCardNowOperateType(EOperateType.Idle);
            widget.Transform.LocalPosition = _cardStratTransform.LocalPosition;
            widget.Transform.LocalScale = deckTopCard.startingScale;
            currentHandCards.Add(index, widget);
            newCards.Add(widget);
        }
        foreach (var widget in currentHandCards.Values) widget.RefreshMana(OwnPlayer);
    }

    private void RefreshActiveSkillCard(PlayerBase player)
    {
        activeSkillCard.SetData(player, player.activeSkillCard, EBattleCard1Type.ActiveSkillCard);
        activeSkillCard.Object.Active = true;
        activeSkillCard.SetUsableFrame(OwnPlayer.activeSkillCard is { IsSkillUsable: true }, OwnPlayer);
    }

    /// <summary>From the left: the skill, the slot deck's card, the hand. The skill's place stays free until it is ready, so that no card moves then.</summary>
    private void CalculateSequence()
    {
        var next = 0;
        if (activeSkillCard.ShouldShow() || OwnPlayer.info.canUseActiveSkill) activeSkillCard.nextSeq = next++;
        if (slotDeckHandCard.ShouldShow()) slotDeckHandCard.nextSeq = next++;
        foreach (var widget in currentHandCards.Values) widget.nextSeq = next++;
        handCalculator.CalculateHand(next);
    }

    private async Task RefreshDeckTopCard(PlayerBase player)
    {
        if (player.cardControl.PeekTopCard() is not { } top)
        {
            if (_nextCardDisplay != null) _nextCardDisplay.Object.Active = false;
            CardLooks.Show(emptyDeckObj, true);
            CardLooks.Show(nextCardObj, true);
            return;
        }
        if (_nextCardDisplay != null)
        {
            _nextCardDisplay.Object.Active = true;
            await _nextCardDisplay.SetUpDisplay(NextGenerationBattleCard.InfoOf(top, OwnPlayer));
        }
        deckTopCard.SetData(OwnPlayer, top, EBattleCard1Type.Deck);
        deckTopCard.SetCardNowOperateType(EOperateType.Idle);
        deckTopCard.RefreshMana(player);
        CardLooks.Show(emptyDeckObj, false);
        CardLooks.Show(nextCardObj, true);
    }

    /// <summary>What the player's next turn will bring, which every change of buffs may change.</summary>
    public void RefreshManaGain()
    {
        if (_manaGainText != null && ClientBattleControllerBase.Instance is { } battle)
            _manaGainText.Content = $"{battle.GetNextTurnStartMana(OwnPlayer.playerIndex):+#;-#;0}";
    }

    private void RefreshMana()
    {
        var mana = OwnPlayer.currentMana;
        if (_cacheMana != mana && _manaText != null) _manaText.SetNumber(mana, shouldJump: true);
        _cacheMana = mana;
    }

    private void LayOut()
    {
        var before = PlacesNow();
        if (slotDeckHandCard.ShouldShow()) slotDeckHandCard.TakePlace(handCalculator, slotDeckHandCard.nextSeq);
        if (activeSkillCard.ShouldShow())
        {
            if (!activeSkillCard.IsPickedUp)
            {
                activeSkillCard.BackToParent();
                activeSkillCard.ShowCard();
                Place(activeSkillCard);
            }
        }
        else activeSkillCard.HideCard();

        foreach (var widget in currentHandCards.Values)
        {
            if (widget.IsPickedUp) continue;
            widget.BackToParent();
            Place(widget);
        }
        StackCards();
        NoteChange(before);
    }

    /// <summary>Each card lies over its left neighbour, and the hovered one over all.</summary>
    private void StackCards()
    {
        foreach (var widget in currentHandCards.Values)
        {
            if (!widget.IsPickedUp) widget.Transform.SetAsLastSibling();
        }
        slotDeckHandCard.slotDeckTopCard.StayInFrontIfHovered();
        activeSkillCard.StayInFrontIfHovered();
        foreach (var widget in currentHandCards.Values) widget.StayInFrontIfHovered();
    }

    private void Place(NextGenerationBattleCard widget)
    {
        widget.SavePosAndAng(PlaceInHand(widget.nextSeq), handCalculator.GetAngle(widget.nextSeq));
        if (!_dealer.Holds(widget)) widget.TakePlace();
        widget.currentSeq = widget.nextSeq;
    }

    private Vector3 PlaceInHand(int place) => _cardRootTransform.Transform.InverseTransformPoint(handCalculator.GetPosition(place));
}
