/*
 * Sends a request to combine pieces of one deco, together with a GOP built from the same ID and
 * number, and on success refreshes the red hints of those homeland screens that are loaded at the
 * time.
 */
namespace ZarnGame.Client;

public sealed class DecoPieceCombineRequestAndResponseHandler(string decoID, int combineNum, Action<DecoPieceCombineResponse>? callback = null)
    : TemplateRequestAndResponseHandler<DecoPieceCombineResponse>(callback)
{
    protected override CallbackCallTime callbackIsCallAtAfter => CallbackCallTime.After;

    public override void Send() => Send(new DecoPieceCombineRequest(decoID, combineNum), new DecoPieceCombineGOP(decoID, combineNum));

    public override void ErrorHandle(GameOPResultCode errorCode) => Screens.ShowErrorMessage(errorCode);

    protected override void OnSuccess(DecoPieceCombineResponse response)
    {
        var screens = Screens;
        if (screens.FindLoaded(nameof(HomelandIllustrationPopup)) is HomelandIllustrationPopup catalogue) catalogue.UpdateRedHint();
        if (screens.FindLoaded(nameof(BuildHomeLandFacilityPanel)) is BuildHomeLandFacilityPanel editor) editor.UpdateRedHint();
        // The type test skips a panel that is not loaded. includeInactive finds the popup even
        // while it is hidden inside the deck panel.
        if (screens.FindLoaded(nameof(NewCardDeckPanel)) is NewCardDeckPanel collection)
            collection.GetComponentInChildren<SelectHomelandPopup>(includeInactive: true)!.UpdateRedHint();
    }
}
