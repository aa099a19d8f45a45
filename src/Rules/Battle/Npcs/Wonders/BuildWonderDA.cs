namespace ZarnGame;

public class BuildWonderDA : DisplayActionBase
{
    public int controllerPlayerRace = -1;
    public int targetWonderIndex;
    public EWonderType buildWonderType = EWonderType.Empty;
    public int targetLevel = 1;
    public bool isNotBuild;
    public bool isServerForceAction;
    public bool manaNotEnoughToBuild;
    public string wonderSkinId;
    public WonderSundry? wonder;
    public int storedRace;
    public int storedLv;
    public EWonderType storedType;
    public string storedSkin = "";

    public BuildWonderDA(
        int controllerPlayerRace, int targetWonderIndex, EWonderType buildWonderType, int targetLevel, bool isNotBuild,
        bool isServerForceAction, string wonderSkinId, bool manaNotEnoughToBuild)
    {
        this.controllerPlayerRace = controllerPlayerRace;
        this.targetWonderIndex = targetWonderIndex;
        this.buildWonderType = buildWonderType;
        this.targetLevel = targetLevel;
        this.isNotBuild = isNotBuild;
        this.isServerForceAction = isServerForceAction;
        this.wonderSkinId = wonderSkinId;
        this.manaNotEnoughToBuild = manaNotEnoughToBuild;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() =>
        base.GetDALog() +
        $"[wonderId = {targetWonderIndex}, controllerPlayer = {controllerPlayerRace}, " +
        $"wonderType = {buildWonderType}]";

    public override List<BattleHistory> GetDAHistorys() => throw new NotImplementedException();
}
