namespace ZarnGame.Client;

/// <summary>Finishes at a click on its background or its skip button.</summary>
public class Tutorial_EmptyClick : Tutorial_SubFunctionBase
{
    public void OnClick_BG() => Finish(callFinishAction: true);

    public void OnClick_Skip() => Finish(callFinishAction: true);
}
