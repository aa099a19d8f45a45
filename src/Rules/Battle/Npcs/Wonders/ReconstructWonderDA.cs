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

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() => base.GetDALog() + $"[WonderIndex = {targetWonderIndex}]";

    public override List<BattleHistory> GetDAHistorys() => throw new NotImplementedException();
}
