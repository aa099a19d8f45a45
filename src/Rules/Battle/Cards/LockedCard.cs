/*
 * Overrides both useThisCard and PreExecuteAtModel, so neither runs the base card's steps.
 */
namespace ZarnGame;

/// <summary>Does nothing at all.</summary>
public class LockedCard : AbstractZarnCardBase
{
    public override List<DisplayActionBase> useThisCard(BattleController controller, UsingCardInput input) => [];

    public override void PreExecuteAtModel(BattleModel model, UsingCardInput input) { }
}
