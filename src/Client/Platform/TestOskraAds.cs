/*
 * Lets a developer try out one rewarded placement: the button stays grey until the ads service
 * reports it ready, and each press greys it again before asking for the show. Without an ads
 * service it remains grey.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A developer's button that shows one rewarded placement and reports the outcome.</summary>
public class TestOskraAds : Component
{
    private const string Placement = "itemstore";

    [Part] public ButtonAnimationComponent button = null!;
    [Part] public Text messageText = null!;

    [NotCopied] private IAdsService? service;

    public void ShowAds()
    {
        button.SetInteractableAndGrey(false);
        service?.Show(Placement);
    }

    protected override void OnStarted()
    {
        button.SetInteractableAndGrey(false);
        if ((service = PlatformKits.Current.AdsService) is null) return;
        // Subscribe before Initialize: a service may raise PlacementReady within that call, as
        // SimulatedPlatform does, and the button would then stay grey.
        service.PlacementReady += OnReady;
        service.ShowFinished += Report;
        service.Failed += Report;
        service.Initialize(testMode: true);
    }

    protected override void OnDestroyed()
    {
        // There was no service to subscribe to, so nothing needs undoing.
        if (service is null) return;
        service.PlacementReady -= OnReady;
        service.ShowFinished -= Report;
        service.Failed -= Report;
    }

    private void OnReady() => button.SetInteractableAndGrey(true);

    private void Report(string text) => messageText.Content = Text.Escape(text);
}
