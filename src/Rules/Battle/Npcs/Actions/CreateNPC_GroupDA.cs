/*
 * Groups sub-actions under a type that turns ShouldCheckDeath off.
 */
namespace ZarnGame;

public class CreateNPC_GroupDA : DisplayActionBase
{
    public CreateNPC_GroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }

    public override bool ShouldCheckDeath => false;
}
