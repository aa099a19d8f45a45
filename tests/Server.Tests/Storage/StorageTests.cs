/*
 * Exercises the server's database file from outside: what survives a restart, which files are
 * refused, and what a player is told when a write fails. xUnit builds the class anew for each
 * test, so each has its own server and folder. Records are reached through a logged-in client or,
 * inside server.Run, through a table. Tests that need a damaged, older or orphaned file stop the
 * server first or work on a copy in a subfolder, then see whether a server accepts it.
 */
using System.Buffers.Binary;
using ProtoBuf;

namespace ZarnGame;

public sealed class StorageTests : IDisposable
{
    private readonly TestServer server = ScriptedHandler.StartServer(typeof(Notes));

    private string DatabaseFile => Path.Combine(server.DataFolder, "server.db");

    public void Dispose() => server.Dispose();

    [Fact]
    public void MembersThatNeverTravelAreStoredButNotSent()
    {
        var ann = server.LogIn();
        ann.Change(data =>
        {
            data.playerDBEntity!.email = "ann@example.org";
            data.blockPlayerTable[EGameMode.PvP] = ["12345678"];
            data.AddArenaFightData(2, EBattleResult.Win);
        });
        server.Restart();
        ann.Reconnect();

        // ann.Data shows the record as the server keeps it, while the request shows what goes over
        // the wire, so each member is checked on both sides after the restart.
        var (stored, sent) = (ann.Data, ann.Ask<GetAllPlayerDataResponse>(new GetAllPlayerDataRequest()).retData!);
        Assert.Equal(("ann@example.org", "12345678"), (stored.playerDBEntity!.email, stored.blockPlayerTable[EGameMode.PvP].Single()));
        Assert.NotNull(stored.GetArenaFightDataAllowNull(2));
        Assert.Equal(("", 0, null), (sent.playerDBEntity!.email, sent.blockPlayerTable.Count, sent.playerArenaData));
    }

    [Fact]
    public void ATableFindsSortsAndForgetsItsRecordsAcrossARestart()
    {
        const string Injection = "x' OR 1=1; DROP TABLE notes; --";
        server.Run(() =>
        {
            var notes = server.Get<Notes>();
            // NextKey numbers the notes in this order: late is 1, the injection text 2, early 3
            // and removed 4. The keys used below rest on that.
            foreach (var (text, days) in new[] { ("late", 2), (Injection, 0), ("early", 1), ("removed", 3) })
                notes.Put(notes.NextKey(), new Note { Text = text, Due = server.Now.AddDays(days), Index = 0 });
        });
        server.Run(() => server.Get<Notes>().Remove(4));
        server.Restart();

        server.Run(() =>
        {
            var notes = server.Get<Notes>();
            // The injection note was due at the moment it was put, so the strict comparison leaves
            // it out; early, at one day, sorts before late, at two.
            Assert.Equal(["early", "late"], notes.PeekAll($"WHERE due > {server.Now} ORDER BY due").Select(note => note.Text));
            // Finding key 2 alone shows that the hole is compared as a value. Spliced in as SQL,
            // its quote and semicolons would change the statement.
            Assert.Equal([2], notes.Keys($"WHERE text = {Injection}"));
            // NextKey gives 5 although 4 is free again: a removed key isn't handed out a second
            // time, even after a restart.
            Assert.Equal((0, null, 5), (notes[1].Index, notes.Find(4), notes.NextKey()));
        });
    }

    [Fact]
    public void AColumnAddedLaterIsFilledForOldRecords()
    {
        server.Run(() => server.Get<Notes>().Put(1, new Note { Index = 7 }));
        // The folder has to be released first, because a second server on it is refused.
        server.Stop();

        // NotesByIndex opens the same table with a column that the first server never wrote. Key 1
        // is found by 7 only if the column is filled from the stored record.
        using var newer = new GameServer(new ServerOptions(server.DataFolder) { ExtraServices = [typeof(NotesByIndex)] });
        Assert.Equal([1], newer.Run(() => newer.Get<NotesByIndex>().Keys($"WHERE position = {7}")));
    }

    [Fact]
    public void ASecondServerOnTheFolderIsRefusedAndTheFirstGoesOn()
    {
        var fault = Assert.Throws<StorageException>(() => new GameServer(new ServerOptions(server.DataFolder)));

        Assert.StartsWith($"{DatabaseFile} is in use", fault.Message);
        server.LogIn().Do(new SetPlayerFlagRequest("Seen", "1"));
    }

    [Theory]
    [InlineData("header", "is damaged")]
    [InlineData("page", "is damaged")]
    [InlineData("cut off", "is damaged")]
    [InlineData("emptied", "is damaged")]
    [InlineData("version", "was written by a newer version of the game")]
    public void AFileThatCantBeUsedIsNamedAndLeftAsItIs(string change, string complaint)
    {
        server.LogIn();
        server.Stop();
        var backup = File.ReadAllBytes(DatabaseFile);
        byte[] bytes = [.. backup];
        // Offset 60 of an SQLite header holds the user version, big-endian. The current version
        // without its last two digits, plus one, therefore reads as newer.
        if (change == "version") BinaryPrimitives.WriteInt32BigEndian(bytes.AsSpan(60), GameContent.Version.fullIntVersion / 100 + 1);
        else if (change == "emptied") bytes = [];
        else if (change == "cut off") bytes = bytes[..(bytes.Length / 2)];
        else bytes.AsSpan(change == "header" ? 0 : 4096, 4096).Fill(0xAB);
        File.WriteAllBytes(DatabaseFile, bytes);

        var message = Assert.Throws<StorageException>(server.Start).Message;
        Assert.StartsWith($"{DatabaseFile} {complaint}.", message);
        // A first attempt that had repaired, replaced or created anything would show in a
        // different second message or in the bytes.
        Assert.Equal(message, Assert.Throws<StorageException>(server.Start).Message);
        Assert.Equal(bytes, File.ReadAllBytes(DatabaseFile));
        File.WriteAllBytes(DatabaseFile, backup);
        server.Start();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void AKilledServerGoesOnWhateverTheDatesOfItsFiles(int daysAhead)
    {
        var ann = server.CreateAccount();
        var folder = Directory.CreateDirectory(Path.Combine(server.DataFolder, "copy")).FullName;
        // The server is still running, so its latest changes may be only in the -wal file. Copying
        // both gives the folder that a killed process leaves.
        foreach (var end in (string[])["", "-wal"]) File.Copy(DatabaseFile + end, Path.Combine(folder, Path.GetFileName(DatabaseFile) + end));
        // Only the database file's date is moved, a day ahead of its log or behind it, so a rule
        // that compared the two dates would fail in one of the cases.
        File.SetLastWriteTimeUtc(Path.Combine(folder, Path.GetFileName(DatabaseFile)), DateTime.UtcNow.AddDays(daysAhead));

        using var restarted = new GameServer(new ServerOptions(folder));
        Assert.NotNull(restarted.Run(() => restarted.Accounts.Peek(ann.PlayerKey)));
    }

    [Fact]
    public void ABackupOutlivesTheChangesThatAKilledServerHasLeftBesideIt()
    {
        var folder = Directory.CreateDirectory(Path.Combine(server.DataFolder, "copy")).FullName;
        var copy = Path.Combine(folder, Path.GetFileName(DatabaseFile));
        var ann = server.CreateAccount();
        server.Stop();
        var backup = File.ReadAllBytes(DatabaseFile);
        File.WriteAllBytes(copy, backup);
        server.Start();
        for (var i = 0; i < 50; i++) server.CreateAccount(AccountStage.WeekOld);
        // This puts a log of later changes beside the older backup, a pair that doesn't belong
        // together. The server must refuse it, name the log and leave the backup's bytes alone.
        File.Copy(DatabaseFile + "-wal", copy + "-wal");

        Assert.Contains(copy + "-wal", Assert.Throws<StorageException>(() => new GameServer(new ServerOptions(folder))).Message);
        Assert.Equal(backup, File.ReadAllBytes(copy));
        File.Delete(copy + "-wal");
        using var restored = new GameServer(new ServerOptions(folder));
        Assert.NotNull(restored.Run(() => restored.Accounts.Peek(ann.PlayerKey)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ChangesThatAreNotInTheFileYetOutliveItsLoss(bool isEmptied)
    {
        server.LogIn();
        var copy = Path.Combine(server.DataFolder, "copy", Path.GetFileName(DatabaseFile));
        Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
        File.Copy(DatabaseFile + "-wal", copy + "-wal");
        var changes = File.ReadAllBytes(copy + "-wal");
        if (isEmptied) File.WriteAllBytes(copy, []);

        // Opening a new database here would cost the changes in the log, so a missing or empty
        // file beside a log has to be refused.
        Assert.Throws<StorageException>(() => new GameServer(new ServerOptions(Path.GetDirectoryName(copy)!)));
        Assert.Equal(changes, File.ReadAllBytes(copy + "-wal"));
        // With an empty log the comparison above would prove nothing.
        Assert.NotEmpty(changes);
    }

    [Fact]
    public void OnAFullDiskTheServerStopsAndNobodyIsToldOfASuccess()
    {
        var ann = server.LogIn();
        // SQLite doesn't lower this limit below the file's present size, so asking for 1 forbids
        // further growth, and the next write that needs a page fails as on a full disk.
        server.Server.Database.Read("PRAGMA max_page_count = 1", static row => row.GetInt32(0));
        server.Get<ScriptedHandler>().Script = reply =>
        {
            reply.Sender.Player.SelfIntroduction = new string('x', 1_000_000);
            return GameOPResultCode.Success;
        };
        // Both requests wait for the same step. The small flag would fit by itself, but it must be
        // lost with the million characters that share its commit, and its sender must get no
        // answer.
        var earlier = ann.Send(new SetPlayerFlagRequest("SameCommit", "1"));
        ann.Send(ScriptedHandler.Request);

        Assert.StartsWith($"{DatabaseFile} can't be written because the disk is full", Assert.Throws<StorageException>(() => server.Step()).Message);
        server.Restart();
        Assert.Null(ann.AnswerTo(earlier));
        Assert.Equal(("Hello World!", false), (ann.Player.SelfIntroduction, ann.Data.HasFlag("SameCommit")));
    }

    [ProtoContract]
    public sealed class Note
    {
        /// <summary>
        /// Starting at -1 makes a stored 0 tell: if zero were left out on writing, the note would
        /// come back with -1.
        /// </summary>
        public Note() => Index = -1;

        [ProtoMember(1)] public string Text { get; set; } = "";

        [ProtoMember(2)] public DateTime Due { get; set; }

        [ProtoMember(3)] public int Index { get; set; }
    }

    private sealed class Notes : RecordTable<int, Note>
    {
        public Notes() : base("notes")
        {
            Index("text", static note => note.Text);
            Index("due", static note => note.Due);
        }
    }

    private sealed class NotesByIndex : RecordTable<int, Note>
    {
        public NotesByIndex() : base("notes") => Index("position", static note => note.Index);
    }
}
