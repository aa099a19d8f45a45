/*
 * Stands in for the start-up screens while the connection is tested: it shows nothing and notes
 * most calls by a short name in Calls, which tests compare in order. Steps that would end later on
 * a real screen call back at once, so the connection goes on in the same call.
 */
namespace ZarnGame;

/// <summary>A start-up that notes what the connection asks of it.</summary>
public sealed class RecordingLoginFlow : ILoginFlow
{
    public List<string> Calls { get; } = [];

    /// <summary>While set, rechecks of the meta files wait here for the test to answer them.</summary>
    public List<Action<bool>>? OpenRechecks { get; set; }

    public bool IsLoginPanelShown { get; set; }

    public bool IsLoadingPanelShown => false;

    public void ShowLoginPanel() => Calls.Add("login panel");

    /// <summary>
    /// The flag is cleared before the callback, so code run by it already finds the panel hidden.
    /// </summary>
    public void HideLoginPanel(Action onHidden)
    {
        IsLoginPanelShown = false;
        Calls.Add("hide login panel");
        onHidden();
    }

    public void ShowLoadingPanel(Action onFinished)
    {
        Calls.Add("loading panel");
        onFinished();
    }

    public void HideLoadingPanel() => Calls.Add("hide loading panel");

    public void Restart() => Calls.Add("restart");

    /// <summary>
    /// With no list set, reports at once that nothing has changed; otherwise the attempt hangs
    /// until the test calls the stored action.
    /// </summary>
    public void RecheckMetaFiles(Action<bool> onResult)
    {
        if (OpenRechecks == null) onResult(false);
        else OpenRechecks.Add(onResult);
    }

    public void CompleteLoginData(LoginData loginData) { }

    public void RetrySocialLogin() => Calls.Add("social login");

    public bool LogOutOfSocialNet() => false;

    public Action GetAfterLoginAction(out bool showLoadingPanel)
    {
        showLoadingPanel = true;
        return () => Calls.Add("lobby");
    }
}
