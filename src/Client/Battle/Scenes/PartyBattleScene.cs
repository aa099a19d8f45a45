/*
 * Starts a seeded battle of four without its intro and changes it from outside to reach rare views
 * of the input panel. A battle keeps two models, dataModel and runtimeModel, so the steps that
 * change state write the same change to both and then bring the screen into line. The throw step
 * relies on the card that the step before it left active.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A battle of two against two.</summary>
public sealed class PartyBattleScene : Scene
{
    private const int Seed = 3;

    private static readonly int[] FoundCards = [1, 2];

    private static BattlePlayerInfoRootPanel Blocks => Screens.GetPanel<BattleInputPanel1>().playerInfoRootPanel;

    protected override void Build()
    {
        Start(Canvas);
        Step("found cards", static () =>
        {
            var battle = ClientBattleControllerBase.Instance!;
            foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            {
                // Each model makes its own card data, so the two hands don't share a card object.
                foreach (var card in FoundCards) model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(card, 1));
            }

            battle.RefreshInputs(EUIType.Hand);
        });
        Step("character", static () => Blocks.playerInfoPanels[1].OnPointerDown_Char());
        Step("neighbours", static () =>
        {
            // Releases the press on the character that the step before began.
            Blocks.Child_OnPointUp();
            var battle = ClientBattleControllerBase.Instance!;
            var rival = battle.runtimeModel.players[1].currentSlot!;
            var beside = rival.neighborSlot.Values.First().GetCoordinate();
            foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            {
                // Slots belong to a model's own map, so the place is carried over as a coordinate
                // and looked up in each. The direction is read from the new slot, so the slot must
                // be set first.
                model.players[0].currentSlot = model.mapData.getSlot(beside);
                model.players[0].currentDirection = model.players[0].currentSlot!.neighborSlot.Keys.First();
            }

            // The models were changed directly, so the figure has to be moved to the same place by
            // hand.
            battle.GetCharacter(0)!.SetToZarnGamePosition(beside.x, beside.y);
            var panel = Screens.GetPanel<BattleInputPanel1>();
            panel.ActiveThisCard(panel.handPanelV3.currentHandCards.Values.First(static held => held.card!.GetTargetType() == EBattleTargetType.EnemyPlayer));
        });
        Step("throw", static () =>
        {
            // Steps back from the card being aimed before the dice are thrown.
            Screens.GetPanel<BattleInputPanel1>().bottomArea.OnClick_CardControlArea_Prev();
            ClientBattleControllerBase.Instance!.playerInputs[0].RollDice();
        });
    }

    public static void Start(Canvas canvas)
    {
        LocalBattleScene.MakeStage(canvas);
        // Both the making of the setting and the start run under the seeded generator, so that
        // their random draws repeat from run to run.
        RandomGenerator.RunWith(new SeededRandom(Seed), static () =>
        {
            LocalBattleScene.Start(new ClientLocalAIBattleController { SkipsIntro = true }, new RandomSetup(Players: 4).Make());
        });
    }
}
