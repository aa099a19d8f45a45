/*
 * Groups sub-actions and leaves ShouldCheckDeath as inherited.
 */
namespace ZarnGame;

public class CreateNPC_Single_GroupDA : DisplayActionBase
{
    public CreateNPC_Single_GroupDA(List<DisplayActionBase>? subDAs) : base(subDAs) { }
}
