/*
 * Starts the owner off with a wonder by adding a BuildWonderDA to the inherited mana action.
 */
namespace ZarnGame;

/// <summary>Parameters: the wonder's site, its type, its level.</summary>
public class StartWonderBless : BlessBase
{
    public override List<DisplayActionBase> GetDAs(BattleController controller)
    {
        var actions = base.GetDAs(controller);
        // CheckIsNormalBuff also ensures that the row exists, which the next step relies on.
        if (!CheckIsNormalBuff() || controller.dataModel.getPlayer(owner) is not { } player) return actions;
        var row = GetExcel!;
        // A type name that can't be parsed falls back to TacticCenter.
        var type = Enum.TryParse<EWonderType>(row.BlessParams[1], out var named) ? named : EWonderType.TacticCenter;
        actions.Add(new BuildWonderDA(
            player.info.belongRace, row.intBlessParams[0], type, row.intBlessParams[2], isNotBuild: false, isServerForceAction: false,
            player.GetWonderSkinId(type), manaNotEnoughToBuild: false) { builderIndex = owner });
        return actions;
    }
}
