/*
 * Sets up a battle with a fixed deck and offers a step for each earlier hand. A step removes the
 * panels of the step before, hides the current hand and builds its own panels from templates,
 * filled from the player whose seat the input panel holds.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>The two earlier forms of the hand, each in the place of the current one.</summary>
public sealed class EarlierHandsScene : Scene
{
    private static readonly int[] Deck = [9, 8, 74, 12, 201, 202, 203, 6];

    private readonly List<UIPanelBase> shown = [];

    private static BattleInputPanel1 Panel => Screens.GetPanel<BattleInputPanel1>();

    protected override void Build()
    {
        PlayCardScene.StartWith(Canvas, Deck);
        Step("first form", () => ShowInsteadOfHand(player =>
        {
            var hand = MakeHand<HandPanel>();
            hand.RefreshHand(player.cardControl.hands.Values);
            hand.RefreshDeckTopCard(player.cardControl.PeekTopCard());
            var pile = Make<BattleSlotDeckPanel>();
            // Needed before the refresh, which asks the input panel for the cards used in this
            // turn.
            pile.inputPanel = Panel;
            pile.InitOnce(Panel.InitBattleCard);
            // The hand's cards stand in for found ones here. The refresh closes the list, so the
            // toggle after it opens it.
            pile.RefreshDeckCards(player.cardControl.hands.Values);
            pile.OnClick_ToggleDeck();
        }));
        Step("second form", () => ShowInsteadOfHand(player => MakeHand<HandPanel_V2>().RefreshHand(player)));
    }

    private void ShowInsteadOfHand(Action<PlayerBase> show)
    {
        // Without a seat the step changes nothing, and the panels shown before stay.
        if (Panel.inputExecutor is not { } seat) return;
        foreach (var panel in shown) EngineObject.Destroy(panel.Object);
        shown.Clear();
        Panel.handPanelV3.Object.Active = false;
        show(seat.ownPlayer);
    }

    private T MakeHand<T>() where T : EarlierHandPanel
    {
        var hand = Make<T>();
        // Must come before InitOnce, which binds each new widget through this panel.
        hand.Panel = Panel;
        hand.InitOnce();
        hand.Init();
        return hand;
    }

    private T Make<T>() where T : UIPanelBase
    {
        // The template is found by the type's name, so renaming the class means renaming its
        // template.
        var panel = StaticDataGetter.Templates.Instantiate(typeof(T).Name, Panel.Transform)!.GetComponent<T>()!;
        shown.Add(panel);
        return panel;
    }
}
