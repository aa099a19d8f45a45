namespace ZarnGame.Client;

/// <summary>The client's public IP address as a login reports it, or a text that says why there is none.</summary>
public sealed class PublicAddress
{
    private const double TimeLimit = 3;
    private const int TooLong = 100;
    private const string Failed = "Web Error";

    private string found = Failed;

    public static PublicAddress Instance => GameContext.Current.Get<PublicAddress>();

    /// <summary>The result of the last <see cref="LookUp"/>.</summary>
    public string GetLocalIPAddress() => GameDefinitions.Instance.GET_IP_FROM_CLIENT ? found : "By Server";

    /// <summary>Complete at once unless the settings ask for the address.</summary>
    public async Task LookUp()
    {
        var settings = GameDefinitions.Instance;
        if (!settings.GET_IP_FROM_CLIENT || !Uri.TryCreate(settings.IP_LOOKUP_URL, UriKind.Absolute, out var service)) return;
        var request = new HttpRequestMessage(HttpMethod.Get, service) { Headers = { { "User-Agent", "curl" } } };
        var answer = await ServerRoute.Current.Storage.Send(request, seconds: TimeLimit);
        found = answer.Text?.Replace("\n", "").Trim() switch
        {
            null => Failed,
            { Length: >= TooLong } => "IP Address Too Long",
            var address => address,
        };
    }
}
