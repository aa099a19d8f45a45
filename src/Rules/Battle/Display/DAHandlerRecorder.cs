namespace ZarnGame;

/// <summary>A hook for the display side: it is told of every action that has been shown, and keeps nothing.</summary>
public class DAHandlerRecorder
{
    public BattleController? controller;

    public void Initial(BattleController controller) => this.controller = controller;

    public void RecordDA(DisplayActionBase da) { }

    public void ClearHistory() { }
}
