using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Builds the board with slots that show at once what they do. Battles use <see cref="InitMapDAHandler_SetEmptyTexture"/> in its place.</summary>
public class InitMapDAHandler : ClientDAHandlerBase<InitMapDA>
{
    protected override IEnumerator ExecuteDAInternal(InitMapDA action, ClientBattleControllerBase controller)
    {
        if (controller.Intro is { } intro) intro.SetArena(controller);
        yield return BoardBuilder.Build(controller, action, static (view, slot) => view.SetData(slot, null, false));
        FinishHandler(action);
    }
}
