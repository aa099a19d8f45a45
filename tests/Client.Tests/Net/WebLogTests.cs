/*
 * Checks how log entries are queued and posted, with a fake HTTP handler in place of the network.
 * The handler records the form fields of each post and then fails it, so a later post also proves
 * that the queue survives a failure. Host.Wait moves the game's time past the posting interval.
 */
namespace ZarnGame;

public sealed class WebLogTests : ConnectionFixture
{
    private readonly Endpoint endpoint = new();

    public WebLogTests() => Connection.WebLogClient = new HttpClient(endpoint);

    [Fact]
    public void EntriesArePostedInOrderFiveSecondsApartWithoutSecrets()
    {
        // The login causes a GetAll entry as well; this setting holds it back, so the expected
        // posts go straight from the login to the fight.
        SetAddress(("NOT_TO_SEND_WEB_LOG_EVENT_NAME_LIST", "GetAll"));
        LogIn();
        CustomWebLog.Send("Fight", "Start", null);
        // Four seconds is less than the interval, so only the entry queued before the login is
        // out, still without a player key.
        Host.Wait(4);
        Assert.Equal("NotLogin", Assert.Single(endpoint.Posts)["playerKey"]);
        Host.Wait(20);

        Assert.Equal(["Login Before", "Login After", "Fight Start"], endpoint.Posts.Select(post => $"{post["eventName"]} {post["eventCat"]}"));
        var after = endpoint.Posts[1];
        Assert.Equal(("7", "Success", "LogInRequest:GetAllPlayerDataRequest"), (after["playerKey"], after["result"], after["lastRequest"]));
        Assert.DoesNotContain(Host.World.Device.Id, after.Values);
    }

    [Fact]
    public void WithoutAnAddressNothingIsQueued()
    {
        // An entry made while no address is set is dropped, not kept: setting the address
        // afterwards and waiting past the interval posts nothing.
        Connection.SendCustomLogToWeb("Fight", "Start");
        SetAddress();
        Host.Wait(6);
        Assert.Empty(endpoint.Posts);
    }

    private static void SetAddress(params IEnumerable<(string Name, string Value)> more) =>
        GameContext.Current.Tables = GameContext.Current.Tables.WithSettings([("WEB_CUSTOM_LOG_URL", "https://log.example/"), .. more]);

    private sealed class Endpoint : HttpMessageHandler
    {
        public List<Dictionary<string, string>> Posts { get; } = [];

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // Recorded before the exception, so failed posts count too. ToDictionary throws if a
            // field name occurs twice.
            Posts.Add(((MultipartFormDataContent)request.Content!).ToDictionary(
                field => field.Headers.ContentDisposition!.Name!, field => new StreamReader(field.ReadAsStream()).ReadToEnd()));
            throw new HttpRequestException("A failed post must not disturb the game");
        }
    }
}
