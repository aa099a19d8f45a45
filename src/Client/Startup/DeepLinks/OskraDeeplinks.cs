namespace ZarnGame;

/// <summary>Keeps the link that the game was opened with.</summary>
public sealed partial class OskraDeeplinks : MonoSingleton<OskraDeeplinks>
{
    public string deepLinkStr = "";

    public void onDeeplink(string link) => deepLinkStr = link;
}
