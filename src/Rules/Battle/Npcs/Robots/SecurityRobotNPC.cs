/*
 * Walks on its owner's turns and hurts players both where it walks and when they pass it.
 * OnTurnStart counts its life down, and OnTurnStartLate then plans a walk as a
 * SecurityRobotMoveDA. That action works out the path again when it is prepared, sweeps NPCs off
 * it and calls back the static Hit for each slot after the first. OnPlayerMoveThrough covers
 * players who come to the robot instead.
 */
namespace ZarnGame;

/// <summary>Patrols along the track, sweeps NPCs away and hits the enemies of its owner.</summary>
public class SecurityRobotNPC : MovingNPCBase
{
    private const string DamageEffectName = "Hitboom";

    public DamageData damageData;
    public DistanceStruct walkingArea;

    public SecurityRobotNPC(DamageData damageData, int aliveTurns, EDirection currentDirection, DistanceStruct walkingArea)
    {
        this.damageData = damageData;
        this.aliveTurns = aliveTurns;
        this.currentDirection = currentDirection;
        this.walkingArea = walkingArea;
    }

    public override ENPCType npcType => ENPCType.SecurityRobot;

    /// <summary>
    /// The memberwise copy would still point to the same DamageData, so it gets its own.
    /// </summary>
    public override NPCBase Clone()
    {
        var copy = (SecurityRobotNPC)base.Clone();
        copy.damageData = damageData.Clone();
        return copy;
    }

    // It leaves one turn start after its last walk.
    public override List<DisplayActionBase>? OnTurnStart(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId) =>
        aliveTurns < 1 ? OnNPCClear(currentSlot, model) : base.OnTurnStart(currentSlot, model, ownerPlayerId);

    /// <summary>
    /// A robot without an owner never walks here, since null equals no player index. With
    /// aliveTurns at 1, the owner's turn start lowers it to 0, this walk still happens, and the
    /// next OnTurnStart call clears the robot.
    /// </summary>
    public override List<DisplayActionBase>? OnTurnStartLate(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId) =>
        ownerPlayer?.playerIndex == ownerPlayerId && !hasRemoved ? [PlanWalk(model, currentSlot, ownerPlayer.info.belongRace, npcID)] : [];

    /// <summary>
    /// An ownerless robot hits nobody who passes.
    /// </summary>
    public override List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) =>
        ownerPlayer == null || player.IsAllyOf(ownerPlayer) ? [] : Hit(this, player.currentSlot!, player, damageData);

    /// <summary>
    /// For a robot that has no id yet; with a null robotId, the action accepts whichever NPC stands
    /// on the start slot.
    /// </summary>
    public List<DisplayActionBase> Move(BattleModel model, MapGridSlot slot, int ownerRace) => [PlanWalk(model, slot, ownerRace, robotId: null)];

    private SecurityRobotMoveDA PlanWalk(BattleModel model, MapGridSlot slot, int ownerRace, int? robotId)
    {
        // The last slot of the path is the goal, so the path must hold at least one slot.
        var end = MapDistanceComputer.GetAllowPosition(model.mapData, slot.GetCoordinate(), currentDirection, walkingArea)[^1];
        return new(slot.x, slot.y, end.x, end.y, currentDirection, damageData, walkingArea, ownerRace) { robotId = robotId };
    }

    /// <summary>Hits those on the slot who are not of that team.</summary>
    public static IEnumerable<DisplayActionBase> Hit(NPCBase robot, MapGridSlot slot, int sparedRace, DamageData damage, BattleModel model) =>
        slot.GetPlayersOnSlot(model).Where(player => player.info.belongRace != sparedRace).SelectMany(player => Hit(robot, slot, player, damage));

    /// <summary>
    /// The trigger and the effect are listed before the damage. All players hit in one walk receive
    /// the same DamageData object.
    /// </summary>
    private static List<DisplayActionBase> Hit(NPCBase robot, MapGridSlot slot, PlayerBase player, DamageData damage) =>
    [
        new TriggerNPCDA(player.playerIndex, robot, isPositive: true),
        slot.ShowEffect(DamageEffectName),
        new ReceiveDamageDA(player.playerIndex, damage),
    ];

    public override string GetRealDesc(string template) =>
        string.Format(template, aliveTurns, walkingArea.range, NPCWithDamageBase.ShownValue(damageData, ownerPlayer));
}
