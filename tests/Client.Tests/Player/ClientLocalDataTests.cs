/*
 * Checks which settings the device keeps, under which conditions, and how older or damaged values
 * are read. A ClientLocalData reads the device's stores when it is constructed and writes only in
 * SetToPlayerPref, so the tests mimic a new start by constructing another one. Some tests put a
 * raw value into Preferences first, to stand for what an earlier start left behind.
 */
using Engine;

namespace ZarnGame;

public sealed class ClientLocalDataTests : IDisposable
{
    private readonly World world = new();

    private Preferences Preferences => world.Device.Preferences;

    public void Dispose() => world.Dispose();

    [Fact]
    public void AFirstStartHasTheUsualSettings()
    {
        var settings = new ClientLocalData();
        Assert.True(settings.music_on && settings.soundFx_on && settings.SFX_on && settings.notification_on);
        Assert.False(settings.voice_on);
        Assert.Equal((80f, 100f, 100f), (settings.storeMusicVolume, settings.storeSEVolume, settings.storeVoiceVolume));
        Assert.Equal(("en", EBattelControlSimplifiedMode.Normal), (settings.playerLanguage, settings.cardControlType));
        Assert.Equal(world.Device.Id, settings.storePlayerID);
    }

    [Fact]
    public void SettingsLastUntilTheNextStart()
    {
        // The flags include a text of 200 characters and one outside the Latin alphabet, so their
        // storage must cope with both long and non-ASCII values.
        var settings = new ClientLocalData
        {
            UsingDeckIndex = 3,
            storeMusicVolume = 12.5f,
            playerLanguage = "zh",
            storeLoginType = LoginType.Quick,
            useFatFinger = true,
            castCardSimplified = EBattelControlSimplifiedMode.LittleSimplified,
            cardControlType = EBattelControlSimplifiedMode.TotalSimplified,
            clientFlagTable = { ["short"] = "true", ["long"] = new string('x', 200), ["名"] = "字" },
            tempFlagTable = { ["IsTutorialNow"] = "True" },
        };
        settings.SetToPlayerPref();

        var next = new ClientLocalData();
        Assert.Equal((3, 12.5f, "zh", LoginType.Quick), (next.UsingDeckIndex, next.storeMusicVolume, next.playerLanguage, next.storeLoginType));
        Assert.True(next.useFatFinger);
        Assert.Equal(EBattelControlSimplifiedMode.TotalSimplified, next.cardControlType);
        Assert.Equal(settings.clientFlagTable, next.clientFlagTable);
        // These two belong to the account and to the login.
        Assert.Equal((EBattelControlSimplifiedMode)GameDefinitions.Instance.DEFAULT_PLAY_CARD_SIMPLIFIED, next.castCardSimplified);
        // The flag was set in tempFlagTable, which is not stored and so is gone at the next start.
        Assert.False(next.IsTutorialNow);
    }

    [Theory]
    [InlineData("UsingDeckIndex", true)]
    [InlineData("mStoreLoginType", false)]
    [InlineData("NoSuchSetting", false)]
    public void OneSettingIsStoredAlone(string member, bool isStored)
    {
        // Stores the one member named. An unknown name must be ignored without an exception, and
        // the last assert shows that no other setting comes along.
        new ClientLocalData().SetToPlayerPref(member);
        Assert.Equal(isStored, Preferences.Has(member));
        Assert.False(Preferences.Has("m_music_on"));
    }

    [Fact]
    public void APasswordInTheOpenMovesToTheSecrets()
    {
        Preferences.SetText("mStorePlayerPassword", "hunter2");
        // Constructing the object is what moves the password: it is read from the open preferences
        // once and is gone from there afterwards.
        Assert.Equal("hunter2", new ClientLocalData().storePlayerPassword);
        Assert.False(Preferences.Has("mStorePlayerPassword"));

        // Preferences no longer hold the password, so this second object can only have it from the
        // secrets.
        var settings = new ClientLocalData();
        Assert.Equal("hunter2", settings.storePlayerPassword);
        settings.storePlayerPassword = "";
        settings.SetToPlayerPref();
        Assert.Equal("", new ClientLocalData().storePlayerPassword);
    }

    /// <summary>
    /// The first text yields the flag a with the value b. The other two cannot supply it, and
    /// constructing the object must still succeed.
    /// </summary>
    [Theory]
    [InlineData("\n\u0006\n\u0001a\u0012\u0001b", "b")]
    [InlineData("\n\u0006\n", null)]
    [InlineData("never written like that", null)]
    public void StoredFlagsLoadOrAreLeftOut(string stored, string? value)
    {
        Preferences.SetText(ClientLocalData.CLIENT_FLAG_KEY, stored);
        Assert.Equal(value, new ClientLocalData().clientFlagTable.GetValueOrDefault("a"));
    }

    [Fact]
    public void AnUnknownControlModeIsTheNormalOne()
    {
        // No control mode has the number 7, so loading falls back to Normal.
        Preferences.SetText("mCardControlType", "7");
        Assert.Equal(EBattelControlSimplifiedMode.Normal, new ClientLocalData().cardControlType);
    }

    [Fact]
    public void AFormerDefaultOfTheMusicIsNobodysChoice()
    {
        Preferences.SetFloat("Music_volumn", 0.3f);
        Preferences.SetFloat("Voice_volumn", 0.25f);
        var settings = new ClientLocalData();
        // The music's 0.3 is not converted but replaced by the usual 80. The voice's 0.25 counts
        // as a choice and becomes 50, not the usual 100.
        Assert.Equal((80, 50), (settings.storeMusicVolume, settings.storeVoiceVolume));
    }

    [Fact]
    public void SwitchingVoicesOnKeepsTheirVolume()
    {
        // The initializer sets the volume first, so switching the voices on afterwards could
        // overwrite it; it has to stay at 20.
        var settings = new ClientLocalData { storeVoiceVolume = 20, voice_on = true };
        Assert.Equal((true, 20f), (settings.voice_on, settings.storeVoiceVolume));
    }
}
