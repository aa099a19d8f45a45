namespace ZarnGame.Client;

/// <summary>What a second start of the game tells the one that is open: the server that it was given, and a link to open there.</summary>
public static class SecondStart
{
    public static string Describe(string? server, string? link) => $"{server} {link}";

    /// <summary>Called in the open game.</summary>
    /// <param name="openServer">The server that the open game was given.</param>
    public static void Answer(string description, string? openServer)
    {
        var parts = description.Split(' ', 2);
        var (server, link) = (parts[0], parts[^1]);
        if (server == "" || server == openServer)
        {
            if (link != "") OskraDeeplinks.Instance.onDeeplink(link);
        }
        else if (OverlapUIManager.HasInstance)
        {
            Screens.Tell(string.Format(Localizer.GetLocalization("UITextCategory", "OpenElsewhere"), server));
        }
    }
}
