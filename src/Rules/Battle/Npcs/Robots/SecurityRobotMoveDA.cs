namespace ZarnGame;

/// <summary>One walk of a robot; its path is computed when the action runs.</summary>
public class SecurityRobotMoveDA : DisplayActionBase
{
    public int startX;
    public int startY;
    public int endX;
    public int endY;
    public EDirection startDirection;
    public DamageData damageData;
    public DistanceStruct walkingArea;
    /// <summary>The team that is spared.</summary>
    public int ownerRace;
    /// <summary>Who walks; <c>null</c> for a robot that had no id yet, as a card has just placed it.</summary>
    public int? robotId;
    public MapGridSlot? fromSlot;
    public MapGridSlot? toSlot;

    public SecurityRobotMoveDA(
        int startX, int startY, int endX, int endY, EDirection startDirection, DamageData damageData, DistanceStruct walkingArea, int ownerRace)
    {
        this.startX = startX;
        this.startY = startY;
        this.endX = endX;
        this.endY = endY;
        this.startDirection = startDirection;
        this.damageData = damageData;
        this.walkingArea = walkingArea;
        this.ownerRace = ownerRace;
    }

    public override bool ShouldCheckDeath => true;

    public override void PrepareSubActions(BattleModel model)
    {
        mSubActions?.Clear();
        fromSlot = model.mapData.getSlot(startX, startY);
        toSlot = model.mapData.getSlot(endX, endY);
        if (fromSlot == null || GetWalker(fromSlot) is not { } robot) return;

        var path = MapDistanceComputer.GetAllowPosition(model.mapData, fromSlot.GetCoordinate(), startDirection, walkingArea);
        toSlot = path[^1];
        for (var i = 0; i < path.Count; i++)
        {
            var slot = path[i];
            if (i > 0 && slot.slotNPC is { } swept) subActions.Add(new NPCRemoveDA(slot.x, slot.y, swept.npcID, ENPCRemoveMethod.Clear));
            if (i + 1 < path.Count) subActions.Add(new NPC_AnimationMoveOneStepDA(slot.x, slot.y, path[i + 1].x, path[i + 1].y, robot.npcID));
            if (i > 0) subActions.AddRange(SecurityRobotNPC.Hit(robot, slot, ownerRace, damageData, model));
        }
        subActions.Add(new NPCMovePositionDA(startX, startY, toSlot.x, toSlot.y, Onward(path), robot.npcID));
    }

    /// <summary>Nobody if another robot, which walked before, has swept it away; something else may stand there by now.</summary>
    private NPCBase? GetWalker(MapGridSlot start) => start.slotNPC is { } npc && (robotId ?? npc.npcID) == npc.npcID ? npc : null;

    /// <summary>At a fork the last way that doesn't lead back.</summary>
    private EDirection Onward(List<MapGridSlot> path)
    {
        var facing = startDirection;
        if (path.Count < 2) return facing;
        foreach (var (direction, neighbor) in path[^1].neighborSlot)
            if (neighbor != path[^2]) facing = direction;
        return facing;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var start = model.mapData.getSlot(startX, startY) ?? throw new DAExecuteExcetion(this, "No Slot");
        if (GetWalker(start) is { } npc and not MovingNPCBase) throw new DAExecuteExcetion(this, $"NPC is not movable: npc tpye = {npc.npcType}");
        if (model.mapData.getSlot(endX, endY) == null) throw new DAExecuteExcetion(this, "No toSlot");
    }
}
