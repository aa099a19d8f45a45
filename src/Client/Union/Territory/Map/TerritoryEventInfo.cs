using Engine;

namespace ZarnGame.Client;

/// <summary>A button that explains the war outside its map.</summary>
[NeedsRect]
public class TerritoryEventInfo : Component
{
    public void OnClick_EventInformation() => Screens.PopupDirectly<TerritoryEventInfoPopup>();
}
