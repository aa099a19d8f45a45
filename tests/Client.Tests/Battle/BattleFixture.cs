/*
 * Sets up a seeded local battle in a headless host and hands it to tests once the player in seat 0
 * may act. StartBattle comes first: it builds the stage, fills the seats, starts the battle and
 * steps the host until IsAsked holds. The other helpers then work on that running battle, either
 * by clicking through the host or by computing screen points and card inputs for a slot. Nothing
 * is stored here; the battle is reached through ClientBattleControllerBase.Instance, which
 * StartBattle also returns.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>A battle on this device, and what tests do in it with the mouse.</summary>
internal static class BattleFixture
{
    public const int Banana = 9;
    public const int Missile = 2;
    public const int Pickpocket = 80;
    public const int PocketAngel = 14;
    public const int RemoteDice = 6;
    public const int TwoGoodBoys = 56;

    /// <summary>A board for two.</summary>
    private const int MoonFair = 5;
    /// <summary>A board for four.</summary>
    public const int PartyLawn = 101;

    /// <summary>
    /// Limit in frames, not seconds: StartBattle gives up after 3600 frames without a turn of its
    /// own.
    /// </summary>
    public const int MostFrames = 60 * 60;

    /// <summary>Waits until the player at this device is asked. All their cards are the same, and every seat of the board is taken.</summary>
    public static ClientBattleControllerBase StartBattle(
        HeadlessHost host, int cardId, int seed = 1, BattleSetting_TurnTimeSetting? time = null, int board = MoonFair)
    {
        LocalBattleScene.MakeStage(new SceneObject("Canvas", rect: true).AddComponent<Canvas>());
        // Setup and start both run under the seeded generator, so what they draw from it follows
        // from the seed.
        RandomGenerator.RunWith(new SeededRandom(seed), () =>
        {
            var setting = RandomSetup.Open(board);
            // One player per start point of the map, so the board decides how many take part.
            setting.playerInfoList = [.. setting.mapData!.startPoints.Select(static (_, seat) => SamplePlayers.At(seat).info)];
            setting.turnTimeSetting = time;
            setting.playerInfoList[0].SetFakeDeckData([.. Enumerable.Repeat(cardId, 8)]);
            BattleBridgeController.Instance.StartLocalBattle(new ClientLocalBattleController(), setting, localSeat: 0);
        });
        host.WaitUntil(IsAsked, "the own turn", MostFrames);
        host.Wait(2);
        return ClientBattleControllerBase.Instance!;
    }

    /// <summary>
    /// False while no battle exists. The input state alone is not enough, since it may be another
    /// seat's turn.
    /// </summary>
    public static bool IsAsked() => ClientBattleControllerBase.Instance is { runtimeModel.modelState: EBattleModelState.AcceptInputAction } battle
        && battle.GetSelfPlayerBase()?.playerIndex == battle.runtimeModel.currentPlayerIndex;

    /// <summary>
    /// Sets the mana in both models, so that the data and the running battle agree on what seat 0
    /// can pay.
    /// </summary>
    public static void MakeRich(ClientBattleControllerBase battle)
    {
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel]) model.players[0].currentMana = 500;
    }

    public static void Confirm(HeadlessHost host)
    {
        host.WaitUntil(() => host.IsShown("btnUse"), "the question");
        host.Wait(0.3);
        host.Click("btnUse");
    }

    /// <summary>
    /// Clicks the first active, enabled option above a player's head, and throws if there is none.
    /// </summary>
    public static void ChooseSomebody(HeadlessHost host)
    {
        host.Wait(0.5);
        host.Click(host.World.AllObjects().First(static thing =>
            thing.ActiveInHierarchy && thing.GetComponent<BattlePlayerSelectOptionGaiForOverHead>() is { IsDisable: false }));
    }

    /// <summary>
    /// Aims 1.5 units above the place's origin and drops the depth of the projected point.
    /// </summary>
    public static Vector2 PointOf(Component place)
    {
        var point = Camera.Main!.WorldToScreen(place.Transform.Position + new Vector3(0, 1.5f, 0));
        return new(point.X, point.Y);
    }

    /// <summary>
    /// Needs a card already picked in the panel, as its current card, input and executor are taken
    /// to be present.
    /// </summary>
    public static bool CanAimAt(BattleInputPanel1 panel, MapSlotBehavior slot) =>
        panel.bottomArea.currentCard!.IsGoodAim(panel.inputExecutor!.controller, InputAt(panel, slot));

    /// <summary>
    /// Works on a clone, so that trying out a slot leaves the panel's pending input as it was.
    /// </summary>
    public static UsingCardInput InputAt(BattleInputPanel1 panel, MapSlotBehavior slot)
    {
        var input = panel.bottomArea.usingCardInput!.Clone();
        input.targetSlot = new(slot.x, slot.y);
        return input;
    }

    public static UsingCardInput InputFor(AbstractZarnCardBase card, PlayerBase player, MapSlotBehavior slot) =>
        new() { controlIndex = card.controlIndex, isFromDeck = true, casterIndex = player.playerIndex, targetSlot = new(slot.x, slot.y) };
}
