using System.Collections;

namespace ZarnGame.Battle;

/// <summary>Builds the board with blank slots; the battle's opening reveals what they do.</summary>
public class InitMapDAHandler_SetEmptyTexture : ClientDAHandlerBase_SpecialEffect<InitMapDA>
{
    protected override IEnumerator ExecuteDAInternal(InitMapDA action, ClientBattleControllerBase controller)
    {
        if (controller.Intro is { } intro) intro.SetArena(controller);
        yield return BoardBuilder.Build(controller, action, static (view, slot) => view.SetDataAndSetEmptyTexture(slot, null, false));
        FinishHandler(action);
    }
}
