namespace ZarnGame;

public class ReconstructWonderDA : DisplayActionBase
{
    public int casterIndex;
    public int targetWonderIndex;
    public int newOwnerRace;
    public EWonderType buildWonderType = EWonderType.Empty;
    public int targetWonderLevel;
    public int rememberLevel;
    public string wonderSkinId;
    public WonderSundry? rememberWonder;
    public WonderSundry? wonder;

    public ReconstructWonderDA(
        int casterIndex, int targetWonderIndex, int newOwnerRace, EWonderType buildWonderType, int targetWonderLevel,
        string wonderSkinId)
    {
        this.casterIndex = casterIndex;
        this.targetWonderIndex = targetWonderIndex;
        this.newOwnerRace = newOwnerRace;
        this.buildWonderType = buildWonderType;
        this.targetWonderLevel = targetWonderLevel;
        this.wonderSkinId = wonderSkinId;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        this.FindPlayer(model, casterIndex);
        wonder = this.FindWonder(model, targetWonderIndex);
        rememberWonder = (WonderSundry)wonder.Clone();
        rememberLevel = wonder.level;
        wonder.SetWonder(buildWonderType, wonderSkinId);
        (wonder.ownRace, wonder.level) = (newOwnerRace, targetWonderLevel);
        if (wonder.wonderType == EWonderType.Empty) wonder.ownRace = -1;
        else if (wonder.level > rememberLevel) model.Log(ELogType.BuildWonder, casterIndex, 1);
    }

    public override void Undo(BattleModel model)
    {
        var (rebuilt, before) = (this.FindWonder(model, targetWonderIndex), rememberWonder!);
        (rebuilt.ownRace, rebuilt.level, rebuilt.wonderType, rebuilt.wonderSkinId) =
            (before.ownRace, before.level, before.wonderType, before.wonderSkinId);
    }

    public override string GetDALog() => base.GetDALog() + $"[WonderIndex = {targetWonderIndex}]";

    public override List<BattleHistory> GetDAHistorys()
    {
        var before = new BattleHistory
        {
            casterIndex = casterIndex, receiverIndex = casterIndex, showCaster = true, triggerWonder = rememberWonder, DAname = GetType().Name,
        };
        var after = before.Clone();
        (after.triggerWonder, after.isRecoverDecribe, after.isSub) = ((WonderSundry?)wonder?.Clone(), false, true);
        (after.DAname, after.specialCase) = (GetType().Name, "ReconstructWonder");
        return [before, after];
    }
}
