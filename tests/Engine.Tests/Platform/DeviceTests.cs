/*
 * Checks what is kept on disk between runs, namely preferences, credentials and the device id, and
 * which addresses a device agrees to open. A restart is played by making a second object over the
 * same files, so a value counts as saved only if that one reads it. Files go into a temporary
 * folder that each test gets for itself and that Dispose deletes.
 */
using Engine;

public sealed class DeviceTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("device").FullName;

    private string PreferenceFile => Path.Combine(folder, "preferences.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void PreferencesSurviveARestartWithTheirKinds()
    {
        var first = new Preferences(PreferenceFile);
        first.SetInt("level", 7);
        first.SetFloat("volume", 1);
        first.SetText("name", "Ann \"the\n龍\"");
        first.SetInt("gone", 1);
        first.Remove("gone");
        first.Save();

        var second = new Preferences(PreferenceFile);
        Assert.Equal((7, 1f, "Ann \"the\n龍\""), (second.GetInt("level"), second.GetFloat("volume"), second.GetText("name")));
        // The volume was stored as a float, so asking for an int gives the fallback 3, although
        // its value 1 is whole.
        Assert.Equal((3, false), (second.GetInt("volume", 3), second.Has("gone")));
    }

    [Fact]
    public void WhatCouldNotBeSavedIsSavedLater()
    {
        var settings = new Preferences(PreferenceFile);
        settings.SetInt("level", 7);
        // A folder of that name refuses to be replaced, as a file does that another program holds.
        Directory.CreateDirectory(PreferenceFile);
        // The failed save must neither throw nor leave a half-written file beside the target;
        // GetFiles does not list the folder that is in the way.
        settings.Save();
        Assert.Empty(Directory.GetFiles(folder));
        Directory.Delete(PreferenceFile);
        // Nothing was set in between, so the failed save must have left the change marked as
        // unsaved.
        settings.Save();

        Assert.Equal(7, new Preferences(PreferenceFile).GetInt("level"));
    }

    /// <summary>
    /// Three ways to be broken: text that is cut off, a root that is no object, and a value of a
    /// kind that preferences don't have.
    /// </summary>
    [Theory]
    [InlineData("{\"level\": 7")]
    [InlineData("[1, 2]")]
    [InlineData("{\"level\": {}}")]
    public void BrokenPreferencesStartAnewAndAreKeptAside(string text)
    {
        File.WriteAllText(PreferenceFile, text);

        var read = new Preferences(PreferenceFile);
        read.SetInt("level", 1);
        read.Save();

        Assert.Equal(1, new Preferences(PreferenceFile).GetInt("level"));
        // The unreadable text must survive the Save above, which writes a new file under the old
        // name.
        Assert.Equal(text, File.ReadAllText(PreferenceFile + ".broken"));
    }

    [Fact]
    public void CredentialsOpenOnlyWithTheUsersKeyAndUnderTheirOwnName()
    {
        var (file, key) = (Path.Combine(folder, "credentials.json"), Path.Combine(folder, "user", "key"));
        // The key's folder does not exist yet; storing the first credential has to create it
        // together with the key.
        new CredentialStore(file, key).Set("token", "s3cret");

        Assert.Equal("s3cret", new CredentialStore(file, key).Get("token"));
        Assert.DoesNotContain("s3cret", File.ReadAllText(file));
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(key));
        // A store with another key reports the credential as absent and does not throw.
        Assert.Null(new CredentialStore(file, Path.Combine(folder, "other", "key")).Get("token"));

        File.WriteAllText(file, File.ReadAllText(file).Replace("token", "admin"));
        // The encrypted value is bound to its name, so an entry renamed in the file can't be read
        // under the new one.
        Assert.Null(new CredentialStore(file, key).Get("admin"));

        var store = new CredentialStore(file, key);
        store.Remove("admin");
        Assert.Null(new CredentialStore(file, key).Get("admin"));
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("http://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("example.org", false)]
    [InlineData("-x", false)]
    public void OnlyWebAddressesAreOpened(string address, bool opened) => Assert.Equal(opened, new Device().OpenAddress(address));

    [Fact]
    public void ADataFolderKeepsItsDeviceId()
    {
        var first = new DesktopDevice("engine-tests", Path.Combine(folder, "a"));

        // The id belongs to the data folder: the same folder gives it again, while another folder
        // under the same program name gives a different one.
        Assert.Equal(first.Id, new DesktopDevice("engine-tests", Path.Combine(folder, "a")).Id);
        Assert.NotEqual(first.Id, new DesktopDevice("engine-tests", Path.Combine(folder, "b")).Id);
    }
}
