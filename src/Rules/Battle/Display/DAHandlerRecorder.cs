namespace ZarnGame;

/// <summary>A hook for the display side, notified of every action that has been shown. It stores nothing.</summary>
public class DAHandlerRecorder
{
    public BattleController? controller;

    public void Initial(BattleController controller) => this.controller = controller;

    public void RecordDA(DisplayActionBase da) { }

    public void ClearHistory() { }
}
