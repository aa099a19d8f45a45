namespace ZarnGame.Battle;

/// <summary>Asks for a number of steps; a press on one is the answer.</summary>
public class StepControlPanel : UIPopupBase
{
    private Action<int>? Del_ChooseStep;
    private Action? Del_Cancel;

    public void SetData(Action<int>? choose, Action? cancel)
    {
        Del_ChooseStep = choose;
        Del_Cancel = cancel;
    }

    public void OnClick_ChooseStep(int step) => Del_ChooseStep?.Invoke(step);

    public void OnClick_Cancel()
    {
        Del_Cancel?.Invoke();
        OverlapUIManager.Instance.ClosePopupDirectly<StepControlPanel>();
    }

    public override void OnPress_SmartphonePrev() => OnClick_Cancel();
}
