using System.Collections;

namespace ZarnGame;

/// <summary>Builds the board. Its slots show what they do only when the battle has been opened.</summary>
public class InitMapDAHandler : ClientDAHandlerBase<InitMapDA>
{
    protected override IEnumerator ExecuteDAInternal(InitMapDA action, ClientBattleControllerBase controller)
    {
        if (controller.Intro is { } intro) intro.SetArena(controller);
        yield return BoardBuilder.Build(controller, action, static (view, slot) => view.SetDataAndSetEmptyTexture(slot, null, false));
        FinishHandler(action);
    }
}
