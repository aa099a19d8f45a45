namespace ZarnGame;

/// <summary>What all changes of wonders show.</summary>
public static class WonderDisplay
{
    /// <summary>The wonder and its slots look as they are now.</summary>
    public static WonderBehavior ShowWonder(this ClientBattleControllerBase controller, int index, IDAHandlerBase handler)
    {
        var view = controller.FindWonder(index, handler);
        view.SetData(controller.runtimeModel.mapData.GetSundryObject(index));
        if (view.wonder is { } wonder) controller.ShowSlotsOf(wonder);
        return view;
    }

    /// <summary>Dust around the wonder.</summary>
    /// <param name="onDone">Called once, when the work is done; the dust may take longer.</param>
    public static void ShowWonderWork(this ClientBattleControllerBase controller, WonderBehavior view, TriggerEvent work, Action onDone)
    {
        var isDone = false;
        DisplayerHandler.Instance.SetWonderEffect(work, view.Transform.Position, view, controller.wonderBehaTable, _ => Finish(), Finish);

        void Finish()
        {
            if (isDone) return;
            isDone = true;
            onDone();
        }
    }
}
