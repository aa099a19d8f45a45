/*
 * Runs a test client against a test server in the same process and feeds it damaged input, round
 * after round. Run enters a seeded context, and the constructor logs a veteran account in. Step
 * then picks one of four kinds of input by the round's number and compares the client's copies
 * with the server's. Any exception ends the run and becomes the returned text. The lastThing field
 * names the latest input for that text, so set it before the client reads anything.
 */
using Engine;
using ProtoBuf;
using Relay;

namespace ZarnGame.Game;

/// <summary>
/// Gives a client damaged and made-up things to read: messages, links, replays, and the files of its data folder. Each may cost itself, but nothing
/// else: afterwards the player is in the lobby with all that the server holds.
/// </summary>
public sealed class ClientFuzzer : IDisposable
{
    private const int MessagesInARound = 60;
    private const int LinksInARound = 12;
    private const int ReplaysInARound = 12;
    private const int MostSecondsToReconnect = 30;

    private static readonly string[] Links =
    [
        "tolvanefight://?func=deck&card=1011-1_8-1_6-1_m=", "tolvanefight://?func=replay&battleKey=12&m=", "tolvanefight://?func=invitationCode&inviter=1",
        "tolvanefight://?func=inviteToGuild&key=987654&inviter=1&m=",
    ];

    private static readonly List<Type> Responses = [.. Sorted(OperationClient.ResponseTypes)];
    private static readonly List<Type> Events = [.. Sorted(OperationClient.EventTypes)];

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("tolvane-fuzz-");
    private readonly FuzzValues values = new();
    private readonly TestGame game = new() { FrameLength = 1 / 20.0 };
    private readonly TestPlayer player;
    /// <summary>
    /// Set by Launch, which wraps the player's links anew at each start, so don't keep an older
    /// instance.
    /// </summary>
    private DamagedLinks links = null!;
    private readonly int seed;
    /// <summary>
    /// Counts the launches, so that each gets a random seed of its own: with seed 7 they are 7000,
    /// 7001, 7002.
    /// </summary>
    private int starts;
    private string lastThing = "the first start";

    private ClientFuzzer(int seed)
    {
        this.seed = seed;
        player = game.AddPlayer(device: new StoredDevice(folder.FullName));
        var login = game.Server.CreateAccount(AccountStage.Veteran);
        player.DeveloperLogin = new DeveloperLogin(login.LoginMethod, login.LoginToken, login.Pwd);
        Launch();
        // Launch has waited for the server's answers by now, so there is data to learn from.
        values.Learn(player.Data);
    }

    /// <returns>What went wrong first, or <c>null</c>. The same seed repeats it.</returns>
    public static string? Run(int seed, int rounds)
    {
        // Entered before the fuzzer is made, because its constructor already works within this
        // context.
        using var context = new GameContext(TimeProvider.System, seed, GameContent.Tables).Enter();
        var round = 0;
        // Declared outside the try, as is the round, so that the catch can still read them. What
        // Dispose throws is caught too.
        ClientFuzzer? fuzzer = null;
        try
        {
            using (fuzzer = new ClientFuzzer(seed))
            {
                for (; round < rounds; round++) fuzzer.Step(round);
            }
            return null;
        }
        catch (Exception fault)
        {
            // Test faults explain themselves, while other exceptions are printed whole, with their
            // stack trace. FuzzCommand.Report groups findings by the text before the first colon,
            // which here comes from lastThing. Rounds count from 0, so a fault in round 6 is
            // repeated with 7 rounds.
            return $"{fuzzer?.lastThing}: {(fault is TestFault or HeadlessFault ? fault.Message : fault)}\n"
                + $"To repeat it: ./run fuzz-client --runs 1 --seed {seed} --rounds {round + 1}";
        }
    }

    public void Dispose()
    {
        // The player quits before its server goes, and the folder is deleted last because the
        // player's device stores its files there.
        player.Quit();
        game.Dispose();
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// A dictionary promises no order. Sorting by the message number lets the same random index
    /// pick the same type in each run.
    /// </summary>
    private static IEnumerable<Type> Sorted(IReadOnlyDictionary<int, Type> messages) =>
        messages.OrderBy(static entry => entry.Key).Select(static entry => entry.Value);

    private void Step(int round)
    {
        // Rounds 0, 4 and 8 read messages, 1, 5 and 9 links, 2, 6 and 10 replays, and 3, 7 and 11
        // files. Fewer than four rounds leave kinds out.
        Action[] kinds = [ReadMessages, ReadLinks, ReadReplays, ReadFiles];
        kinds[round % kinds.Length]();
        game.CompareCopies();
    }

    private void Launch()
    {
        // The wrapper must be in place before the player launches, so that this start already uses
        // it.
        links = new DamagedLinks(player.Links);
        using (player.Host.World.Enter())
        {
            ServerRoute.Current.Links = links;
            // What is made up while the client has control comes from its own random source.
            GameContext.Current.Reseed((1000 * seed) + starts++);
        }
        player.Launch();
        player.WaitFor<MainPanel>();
        player.WaitForAnswers();
    }

    private void Restart()
    {
        player.Restart();
        Launch();
    }

    /// <summary>Errors in the log are right here: they name the messages that were lost.</summary>
    private void ReadMessages()
    {
        player.Host.FailsOnErrors = false;
        // Damages one part in four. The data is Base64, so OfBody damages the bytes within and the
        // text can still be decoded.
        links.Change = part => FuzzValues.Below(4) == 0 ? part with { Data = Damage.OfBody(part.Data) } : part;
        // A message may say that the player is logged in elsewhere, or that the server closes.
        for (var sent = 0; sent < MessagesInARound && player.IsOnline; sent++)
        {
            // Two of three messages are events, the others responses.
            var isEvent = FuzzValues.Below(3) > 0;
            var message = (OperationBase)values.Make(FuzzValues.Pick(isEvent ? Events : Responses))!;
            lastThing = message.GetType().Name;
            // The ids count down from -1 to -60, so no two made-up messages of a round share one.
            player.Read(() => Bring(isEvent ? PartKind.Event : PartKind.Response, message, -1 - sent));
            player.Host.Wait(0.3);
        }
        // Damage stops before the link is cut, so that the client reconnects with intact messages.
        links.Change = null;
        player.CutLink();
        if (TryWaitUntilOnline()) game.CompareCopies();
        player.Host.TakeErrors();
        // A made-up battle, which no room decides, ends in a message that waits for a click.
        Restart();
    }

    /// <summary>
    /// Splits the message into parts just as OperationBase does for any other. The result is
    /// constant and only gives the caller's lambda a value to return.
    /// </summary>
    private bool Bring(PartKind kind, OperationBase message, int id)
    {
        foreach (var (data, index, isLast) in OperationBase.Split(OperationBase.Serialize(message)))
            links.Bring(kind, new MessagePart(id, message.Code, data, index, isLast));
        return true;
    }

    /// <summary>
    /// Gives up after 30 waits of one second and returns false instead of throwing. The caller then
    /// skips one comparison and restarts the client anyway.
    /// </summary>
    private bool TryWaitUntilOnline()
    {
        for (var waited = 0; waited < MostSecondsToReconnect && !player.IsOnline; waited++) player.Host.Wait(1);
        return player.IsOnline;
    }

    private void ReadLinks()
    {
        for (var read = 0; read < LinksInARound; read++)
        {
            var link = lastThing = Damage.Of(FuzzValues.Pick(Links));
            player.Do(() => OskraDeeplinks.Instance.onDeeplink(link));
            // Pressing back closes what the link may have opened, so that the next link doesn't
            // meet leftover panels.
            for (var presses = 0; presses < 3; presses++)
            {
                player.Host.Wait(0.5);
                player.Host.PressBack();
            }
            player.WaitFor(static () => ConnectionController.Instance.commandCanRunImmediately, "the link lets others run");
        }
    }

    private void ReadReplays()
    {
        // The rules log it as an error when a record leads to a battle that can't be.
        player.Host.FailsOnErrors = false;
        var cache = player.Read(static () => Client_BattleReplayManager.Instance);
        player.Do(() =>
        {
            const int WholeKey = 1;
            cache.SaveOneReplay(SampleReplays.Record(WholeKey));
            using var stream = new MemoryStream();
            // The argument lies between 2 and 21, so the record to damage is never made from the
            // intact replay's number.
            Serializer.Serialize(stream, SampleReplays.Record(WholeKey + 1 + FuzzValues.Below(20)));
            for (var number = 0; number < ReplaysInARound; number++)
            {
                lastThing = $"replay {number}";
                var file = Path.Combine(cache.replayFilePath, $"{Client_BattleReplayManager.REPLAY_FILE_PREFIX}damaged");
                // Each pass overwrites the same file with fresh damage to the original bytes, so
                // damage doesn't add up.
                File.WriteAllBytes(file, Damage.Of(stream.ToArray()));
                cache.LoadFromFiles();
                // Goes beyond the numbers used above, since damage may change a replay's key. Each
                // record that still loads is played to its end.
                for (var key = 0; key < 30; key++)
                    if (cache.GetOneCompleteReplay(key, out var record)) new ReplaySource(record!, record!.GetSimpleReplay()).QuickToEnd();
                if (!cache.GetOneCompleteReplay(WholeKey, out _)) throw new TestFault("A damaged replay has cost another one");
            }
        });
        player.Host.TakeErrors();
        player.Host.FailsOnErrors = true;
    }

    private void ReadFiles()
    {
        // The client must have quit before its files change, or it could write over the damage.
        player.Quit();
        // The folder's listing has no promised order, so sorting keeps a seed repeatable. The
        // random folder name is a prefix of all these paths and doesn't affect their order.
        var files = folder.GetFiles("*", SearchOption.AllDirectories).OrderBy(static file => file.FullName, StringComparer.Ordinal).ToList();
        lastThing = "";
        // Takes one to six picks. The same file may come up twice and is then damaged twice.
        for (var left = 1 + FuzzValues.Below(6); left > 0; left--)
        {
            var file = FuzzValues.Pick(files);
            lastThing += $"{file.Name} ";
            File.WriteAllBytes(file.FullName, Damage.Of(File.ReadAllBytes(file.FullName)));
        }
        // A new device opens the damaged folder, in place of the one that knew the files before.
        player.Device = new StoredDevice(folder.FullName);
        Restart();
    }
}
