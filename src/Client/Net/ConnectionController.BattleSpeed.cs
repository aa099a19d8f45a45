namespace ZarnGame;

public partial class ConnectionController
{
    /// <summary>How fast a battle's animations run.</summary>
    public static float BattleAnimSpeed => IsInBattle ? GameDefinitions.Instance.BATTLE_ANIM_SPEED : 1;
}
