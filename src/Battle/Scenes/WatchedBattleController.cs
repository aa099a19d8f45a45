/*
 * Lets the base set up the inputs first, so that overwriting each entry with OpponentType has the
 * last word.
 */
namespace ZarnGame.Battle;

/// <summary>The computer plays everybody.</summary>
public class WatchedBattleController : ClientLocalAIBattleController
{
    public override void SetInputs(string yourAccountID)
    {
        base.SetInputs(yourAccountID);
        for (var i = 0; i < inputTypes.Count; i++) inputTypes[i] = OpponentType;
    }
}
