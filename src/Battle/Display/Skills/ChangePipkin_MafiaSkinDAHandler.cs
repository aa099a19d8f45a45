/*
 * Switches a hero's clothes to the boost skin or, with null as the name, out of it, and finishes
 * the action in the same step.
 */
using System.Collections;

namespace ZarnGame.Battle;

/// <summary>A hero changes their clothes while they are boosted.</summary>
public class ChangePipkin_MafiaSkinDAHandler : ClientDAHandlerBase<ChangePipkin_MafiaSkinDA>
{
    private const string boostSkinName = "BOOSTER";

    protected override IEnumerator ExecuteDAInternal(ChangePipkin_MafiaSkinDA action, ClientBattleControllerBase controller)
    {
        // A character without an animator or HeroFigure keeps its look.
        if (controller.GetCharacter(action.playerIndex) is { animator: { } animator } && animator.GetComponent<HeroFigure>() is { } figure)
            figure.ChangeClothes(action.isBoostOn ? boostSkinName : null);
        FinishHandler(action);
        yield break;
    }
}
