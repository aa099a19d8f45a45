namespace ZarnGame.Client;

/// <summary>The popup that is up while the player waits for an opponent.</summary>
public interface IMatchWaitingPopup
{
    /// <summary>A search is about to be sent; restarts the timer and takes the picture that lies behind the popup.</summary>
    void StartSendMatch();

    void SendMatchSuccess();

    void SendMatchFail();

    void EnableCancelMatchButton();

    void DisableCancelMatchButton();

    /// <summary>Reveals the opponents.</summary>
    void SuccessMatching(BattleSetting setting);
}
