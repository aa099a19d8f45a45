/*
 * Gives a wonder a new type, skin, owner and level, or passes without effect when the player
 * declined to build. Execute stores the wonder's former state before changing it, and Undo writes
 * that state back, so Undo needs an Execute before it. ConstructWonderPIAction queues it after the
 * mana payment.
 */
namespace ZarnGame;

public class BuildWonderDA : DisplayActionBase
{
    /// <summary>
    /// A team's race, not a player index: it is matched against belongRace and becomes the wonder's
    /// ownRace.
    /// </summary>
    public int controllerPlayerRace = -1;
    /// <summary>The player credited with the build; -1 for the team's first player.</summary>
    public int builderIndex = -1;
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

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        // A builder found by index comes first, then the first player of the race. If neither
        // exists, it throws before the wonder is touched.
        var builder = model.getPlayer(builderIndex) ?? model.players.Find(player => player.info.belongRace == controllerPlayerRace)
            ?? throw new DAExecuteExcetion(this, "PlayerIndex Not exist");
        wonder = this.FindWonder(model, targetWonderIndex);
        storedRace = wonder.ownRace;
        storedLv = wonder.level;
        storedType = wonder.wonderType;
        storedSkin = wonder.wonderSkinId;
        // The former state is already stored here, so undoing a declined build writes back the
        // same values.
        if (isNotBuild) return;

        // Judged by the type from before SetWonder, so the first build on an empty wonder counts
        // for the mission and an upgrade doesn't.
        if (storedType == EWonderType.Empty) model.AddMissionProgress(builder.playerIndex, EMissionRuleType.BuildWonder_Any, 1, "None");
        wonder.SetWonder(buildWonderType, wonderSkinId);
        wonder.ownRace = controllerPlayerRace;
        wonder.level = targetLevel;
        model.Log(ELogType.BuildWonder, builder.playerIndex, 1);
    }

    public override void Undo(BattleModel model)
    {
        // Sets type and skin as plain fields, without going through SetWonder as Execute does.
        var built = this.FindWonder(model, targetWonderIndex);
        built.ownRace = storedRace;
        built.level = storedLv;
        built.wonderType = storedType;
        built.wonderSkinId = storedSkin;
    }

    public override string GetDALog() =>
        base.GetDALog() +
        $"[wonderId = {targetWonderIndex}, controllerPlayer = {controllerPlayerRace}, " +
        $"wonderType = {buildWonderType}]";

    /// <summary>
    /// A declined build leaves no history. Otherwise the entry shows the type, owner and level of
    /// this build, not what the wonder may have become since.
    /// </summary>
    public override List<BattleHistory> GetDAHistorys() => isNotBuild ? [] :
    [
        new BattleHistory
        {
            casterIndex = builderIndex, receiverIndex = builderIndex, showCaster = true,
            triggerWonder = wonder?.As(buildWonderType, controllerPlayerRace, targetLevel), isRecoverDecribe = true, DAname = GetType().Name,
        },
    ];
}
