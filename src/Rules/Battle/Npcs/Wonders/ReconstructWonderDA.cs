/*
 * Rewrites a wonder's type, skin, owner and level in one step, which also covers clearing it with
 * the type Empty. Execute keeps a clone of the wonder from before the change. Undo copies the
 * fields back from that clone, and the history shows it as the earlier state.
 */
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
        // Cloned before SetWonder, since a mere reference would show the new values once the
        // wonder changes.
        rememberWonder = (WonderSundry)wonder.Clone();
        rememberLevel = wonder.level;
        wonder.SetWonder(buildWonderType, wonderSkinId);
        wonder.ownRace = newOwnerRace;
        wonder.level = targetWonderLevel;
        // A cleared wonder loses its owner whatever newOwnerRace says, and logs no build.
        // Otherwise only a rise in level is logged: 1 to 2 is, 2 to 2 or 2 to 1 isn't.
        if (wonder.wonderType == EWonderType.Empty) wonder.ownRace = -1;
        else if (wonder.level > rememberLevel) model.Log(ELogType.BuildWonder, casterIndex, 1);
    }

    public override void Undo(BattleModel model)
    {
        // The clone exists only after Execute. Its fields are copied into the wonder on the map
        // rather than swapping the object, so references to that wonder stay valid.
        var (rebuilt, before) = (this.FindWonder(model, targetWonderIndex), rememberWonder!);
        rebuilt.ownRace = before.ownRace;
        rebuilt.level = before.level;
        rebuilt.wonderType = before.wonderType;
        rebuilt.wonderSkinId = before.wonderSkinId;
    }

    public override string GetDALog() => base.GetDALog() + $"[WonderIndex = {targetWonderIndex}]";

    /// <summary>Names what the wonder has become, or what it was if it is gone.</summary>
    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            // A cleared wonder is shown with its old type and owner at level 0, because the new
            // type would name nothing.
            casterIndex = casterIndex, receiverIndex = casterIndex, showCaster = true, DAname = GetType().Name,
            triggerWonder = buildWonderType == EWonderType.Empty
                ? rememberWonder?.As(rememberWonder.wonderType, rememberWonder.ownRace, level: 0)
                : wonder?.As(buildWonderType, newOwnerRace, targetWonderLevel),
            wonderBefore = rememberWonder,
        },
    ];
}
