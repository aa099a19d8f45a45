namespace ZarnGame;

public class PlayerMoveOneStep_NewDA : DisplayActionBase
{
    public int startX;
    public int startY;
    public int endX;
    public int endY;
    public int playerIndex;
    public EDirection finalDirection;
    public EMoveType moveType;
    public float move_time;

    public PlayerMoveOneStep_NewDA(
        int playerIndex, int startX, int startY, int endX, int endY, EDirection finalDirection, EMoveType moveType,
        float move_time)
    {
        this.playerIndex = playerIndex;
        this.startX = startX;
        this.startY = startY;
        this.endX = endX;
        this.endY = endY;
        this.finalDirection = finalDirection;
        this.moveType = moveType;
        this.move_time = move_time;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    /// <param name="distance">Steps along the track from the caster to the moved player.</param>
    /// <param name="target">Where the moved player ends.</param>
    public static List<DisplayActionBase> GetPushEnemyPlayerDAList(
        BattleModel model, PlayerBase caster, PlayerBase pushedPlayer, int pushStepNum, int distance, out MapSlotCoordinate target) =>
        throw new NotImplementedException();

    public static List<DisplayActionBase>? GetAttractEnemyPlayerDAList(
        BattleModel model, PlayerBase caster, PlayerBase attractedPlayer, int attractStepNum, int distance, out MapSlotCoordinate target) =>
        throw new NotImplementedException();

    /// <summary>The push of a preview, which moves the dummy of that id and no player.</summary>
    public static List<DisplayActionBase> GetSimulationPushEnemyPlayerDAList(
        Guid uid, BattleModel model, PlayerBase caster, PlayerBase pushedPlayer, int pushStepNum, int distance,
        out MapSlotCoordinate target) => throw new NotImplementedException();

    public static List<DisplayActionBase>? GetSimulationAttractEnemyPlayerDAList(
        Guid uid, BattleModel model, PlayerBase caster, PlayerBase attractedPlayer, int attractStepNum, int distance,
        out MapSlotCoordinate target) => throw new NotImplementedException();
}
