/*
 * Both keys run their exchange through Try, which passes in the current client and turns the
 * expected failures into a warning. The connection is kept between key presses until O replaces it
 * or the component is destroyed.
 */
using System.Net.Sockets;
using System.Text;
using Engine;

namespace ZarnGame.Client;

/// <summary>A bare connection for finding out whether a learner listens: O connects, P sends a greeting.</summary>
public sealed class ML_TCPClient : Component
{
    private const int ADDRESS_PORT = ML_Minion_AIDecisionMaker.FIRST_ADDRESS_PORT;

    [NotCopied] private TcpClient? tcpClient;

    public Task Connect() => Try(async client =>
    {
        // The earlier connection is closed first. The new client is stored before it has
        // connected, so after a failed attempt P finds an unconnected client, whose GetStream
        // throws an exception that Try logs.
        client?.Dispose();
        tcpClient = new TcpClient();
        await tcpClient.ConnectAsync(GameDefinitions.Instance.ML_LEARNER_ADDRESS, ADDRESS_PORT);
    });

    /// <summary>Sends the text without a length in front, and drops the answer.</summary>
    public Task SendMessage(string text) => Try(async client =>
    {
        // This exception type is among those that Try catches, so pressing P too early only logs
        // the hint.
        var stream = (client ?? throw new InvalidOperationException("Press O to connect first")).GetStream();
        await stream.WriteAsync(Encoding.UTF8.GetBytes(text));
        _ = await stream.ReadAsync(new byte[4096]);
    });

    protected override void OnFrame()
    {
        // While an input field is selected, O and P are typed text and must not trigger anything.
        if (Pointer.Selected != null && Pointer.Selected.GetComponent<InputField>() != null) return;
        if (World.Current.Input.WentDown(Key.O)) Connect().Forget();
        if (World.Current.Input.WentDown(Key.P)) SendMessage("Hello World").Forget();
    }

    protected override void OnDestroyed() => tcpClient?.Dispose();

    private async Task Try(Func<TcpClient?, Task> exchange)
    {
        try { await exchange(tcpClient); }
        catch (Exception fault) when (fault is SocketException or IOException or InvalidOperationException)
        {
            Log.Warning($"The test connection to the learner failed: {fault.Message}");
        }
    }
}
