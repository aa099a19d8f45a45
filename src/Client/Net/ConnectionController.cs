namespace ZarnGame;

/// <summary>The client's way to the server, and what it is connected for.</summary>
public partial class ConnectionController
{
    /// <summary>A battle runs, demonstrations aside.</summary>
    public static bool IsInBattle =>
        ClientBattleControllerBase.Instance is { } battle && battle.GetConnectionType() != EBattleConnectionType.Demo;

    /// <summary>How fast the battle's pictures run; outside battles nothing is hurried.</summary>
    public static float BattleAnimSpeed => IsInBattle ? GameDefinitions.Instance.BATTLE_ANIM_SPEED : 1;
}
