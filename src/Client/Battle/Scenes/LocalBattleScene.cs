/*
 * Runs a local battle on the battle bridge and drives its input panel, emojis, dice and testers'
 * bar step by step. MakeStage has to come first, because both Start methods reach the bridge
 * through its Instance. The private Start builds a setting from BoardId and passes it to the
 * static one, which other scenes call with settings of their own.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// A battle as it is really played, against an opponent whom the computer plays. <c>./run --scene LocalBattle --board 201</c> chooses the board.
/// </summary>
public sealed class LocalBattleScene : Scene
{
    /// <summary>A row of the arena setting table; <c>null</c> for the first arena's board.</summary>
    public int? BoardId { get; set; }

    protected override void Build()
    {
        MakeStage(Canvas);
        Start(new ClientLocalAIBattleController());
        // Headless, this step gives the versus screen time to pass.
        Step("First turn", static () => { });
        Step("Advice", static () => Screens.GetPanel<BattleInputPanel1>().battleAssistantButton.OnClick_Assist());
        Step("Emojis", static () =>
        {
            // Fills the emoji slots with the default ids, keyed by their position from zero,
            // before the emoji button is pressed.
            Player.playerUsingEmoji = MotionEmojiExcelManager.Instance.GetDefaultEmojiIds().Index()
                .ToDictionary(static slot => slot.Index, static slot => new UsingEmojiDBEntity("", slot.Index, slot.Item));
            var panel = Screens.GetPanel<BattleInputPanel1>();
            panel.battleAssistantButton.CloseTip();
            panel.Btn_emoji.OnClick_Emoji();
            DisplayerHandler.Instance.SetEmojiWindow(0, "ThumbsUp");
            DisplayerHandler.Instance.SetEmojiWindow(1, "Sorrel_Angry");
            // Takes the last token found under the battle's host; the index fails if there is
            // none.
            var token = ClientBattleControllerBase.Instance!.host.Object.GetComponentsInChildren<BattleCharacter>()[^1];
            DisplayerHandler.Instance.InitEmojiWindow(token);
            World.Current.FindComponent<UI_EmojiBubble>()!.SetEmoji("Happy");
        });
        Step("No emojis", static () => Screens.HideBar<BattleEmojiPanel>());
        Step("Throw", static () => ClientBattleControllerBase.Instance!.playerInputs[0].RollDice());
        Step("Testers' bar", static () => Screens.ShowBar<GoldFinger>());
        // Starts a second battle on the same bridge, with a fresh setting for the same BoardId.
        Step("Watch", () => Start(new WatchedBattleController()));
    }

    public static void MakeStage(Canvas canvas)
    {
        InterfaceScene.MakeManager(canvas);
        new SceneObject("BattleBridge").AddComponent<BattleBridgeController>();
    }

    private void Start(ClientLocalBattleController battle)
    {
        var setting = BattleSetting.GetFakeData(EBattleConnectionType.Local, arenaLevel: 1, EArenaType.Standard);
        // Without a BoardId the setting keeps the map that GetFakeData gave it.
        if (BoardId is { } board) setting.overrideMapID = board;
        setting.gameMode = EGameMode.Local;
        BattleBridgeController.NamePlayers(setting, localSeat: 0);
        Start(battle, setting);
    }

    public static void Start(ClientLocalBattleController battle, BattleSetting setting) =>
        BattleBridgeController.Instance.StartLocalBattle(battle, setting, localSeat: 0);
}
