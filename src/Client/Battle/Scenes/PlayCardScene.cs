/*
 * Deals chosen cards to the first player in a seeded battle of two and aims them at a slot and
 * over an area. StartWith sets up the stage and the battle, and Choose then picks a card from the
 * hand by its id; other scenes use both in that order.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A battle in which the player at this device aims cards of several kinds.</summary>
public sealed class PlayCardScene : Scene
{
    private const int Seed = 7;
    private const int Banana = 9;
    private const int Robot = 8;
    private const int Detonator = 74;
    private const int OneStep = 12;

    private static BattleInputPanel1 Panel => Screens.GetPanel<BattleInputPanel1>();

    protected override void Build()
    {
        StartWith(Canvas, Banana, Robot, Detonator, OneStep);
        Step("at a slot", () => Choose(Banana));
        Step("back", () => Panel.bottomArea.OnClick_CardControlArea_Prev());
        Step("over an area", () =>
        {
            Choose(Detonator);
            // The board's slot is looked up from the player's own coordinates; if there is none to
            // show, the card stays chosen without a slot being selected.
            if (ClientBattleControllerBase.Instance?.GetDisplaySlot(Panel.inputExecutor!.ownPlayer.currentSlot!.x,
                Panel.inputExecutor.ownPlayer.currentSlot.y) is { } own) Panel.bottomArea.onSlotSelect(own);
        });
    }

    /// <summary>A battle in which the player at this device has these cards.</summary>
    public static void StartWith(Canvas canvas, params int[] cards)
    {
        LocalBattleScene.MakeStage(canvas);
        // The setting is made and the battle started inside the seeded run, so random draws made
        // there repeat.
        RandomGenerator.RunWith(new SeededRandom(Seed), () =>
        {
            var setting = new RandomSetup(Players: 2).Make();
            setting.startRule = new();
            setting.playerInfoList[0].SetFakeDeckData([.. cards]);
            BattleBridgeController.Instance.StartLocalBattle(new ClientLocalBattleController { SkipsIntro = true }, setting, localSeat: 0);
        });
    }

    public static void Choose(int cardId)
    {
        // With several copies in hand the first one found is taken; a card that is not in the hand
        // is passed over silently.
        var widget = Panel.handPanelV3.currentHandCards.Values.FirstOrDefault(widget => widget.card?.cardBaseExcel?.id == cardId);
        if (widget is null) return;
        // Mana is filled up in both models before the card is activated, so that its cost doesn't
        // stand in the way.
        CardNeeds.GiveMana(Panel.Executor.controller);
        Panel.ActiveThisCard(widget);
    }
}
