namespace ZarnGame.Client;

/// <summary>
/// The server can't tell any more whether it has executed a request. Many handlers are silent when they are refused, but this the player must
/// know, once and until they have read it.
/// </summary>
internal sealed class UnknownOutcomeHelp : IRefusalHelp
{
    public bool TryHelp(OverlapUIManager screens, GameOPResultCode refusal)
    {
        if (refusal != GameOPResultCode.Disconnect_OutcomeUnknown) return false;
        if (!screens.IsPanelExistAndShow<OneButtonPopUpPanel>()) screens.Tell(refusal.getDisplayString());
        return true;
    }
}
