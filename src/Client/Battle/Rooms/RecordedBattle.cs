using ProtoBuf;

namespace ZarnGame.Client;

/// <summary>A battle of random legal play, put on the screen at any of its inputs by the resume. For scenes and tests; it has no room.</summary>
public sealed class RecordedBattle : ClientConnectBattleController
{
    private const float TurnTime = 20;

    /// <summary>Plays a whole battle without a screen.</summary>
    /// <returns>Its setting as it was before the first input, and the inputs numbered as a room does.</returns>
    public static (BattleSetting Setting, List<PlayerInputActionBase> Inputs) Record(int seed, RandomSetup setup)
    {
        var played = RandomBattle.Play(seed, setup.Make, static _ => { });
        var setting = Serializer.DeepClone(played.battleSetting);
        foreach (var (seat, info) in setting.playerInfoList.Index())
        {
            info.playerAccountId = $"seat{seat}";
            info.isAI = false;
            info.rank = 0;
        }
        List<PlayerInputActionBase> inputs = [.. played.pastPIAQueue];
        foreach (var (index, input) in inputs.Index()) input.piaIndex = index + 1;
        return (setting, inputs);
    }

    /// <summary>Opens the battle from the first seat, before its first input.</summary>
    public static RecordedBattle Begin(BattleSetting setting)
    {
        RecordedBattle battle = new() { SkipsIntro = true, forcePlayerKey = "seat0" };
        var bridge = BattleBridgeController.Instance;
        bridge.ClearQueueAndStopCoroutines();
        bridge.LeaveLobby();
        bridge.SetUpOnline(battle, Serializer.DeepClone(setting));
        battle.Init();
        battle.StartGame();
        return battle;
    }

    /// <summary>Shows the battle as it stands after the given inputs, from the first seat.</summary>
    public static RecordedBattle Show(BattleSetting setting, IEnumerable<PlayerInputActionBase> inputs)
    {
        RecordedBattle battle = new();
        ResumeBattleRoomData resume = new() { pastPIA = [.. inputs.Select(static input => Serializer.DeepClone(input))], turnRemainSeconds = TurnTime };
        BattleBridgeController.Instance.Resume1v1Battle(resume, Serializer.DeepClone(setting), battle, forcePlayerKey: "seat0");
        return battle;
    }

    public override bool WaitForEventAfterBattle => false;

    public override void SendAck(EAckType ackType) { }
}
