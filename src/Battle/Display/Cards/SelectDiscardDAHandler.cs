using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A hand is too full. The battle asks the player when this has been shown.</summary>
public class SelectDiscardDAHandler : ClientDAHandlerBase<SelectDiscardDA>
{
    private const float Pause = 0.2f;

    protected override IEnumerator ExecuteDAInternal(SelectDiscardDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        controller.RefreshInputs(EUIType.Hand);
        DisplayerHandler.Instance.ShowAnimOnCharacterHead("LostCardEffect", controller.FindCharacter(action.casterIndex, this).headPos.Position);
        yield return Wait.Seconds(Pause);
        FinishHandler(action);
    }
}
