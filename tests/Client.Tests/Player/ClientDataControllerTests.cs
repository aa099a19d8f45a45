/*
 * Checks how the client's data container passes settings between the account and the device,
 * counts mission progress and clears itself. The tests run in a World without a game server, so
 * they put the account's data in directly and read the outcome from the same shared instance.
 * World is made anew for each test and disposed after it.
 */
using Engine;
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class ClientDataControllerTests : IDisposable
{
    private readonly World world = new();

    private static ClientDataController Data => ClientDataController.Instance;

    public void Dispose() => world.Dispose();

    [Fact]
    public void SettingsFollowTheAccount()
    {
        Data.clientLocalData.LoadPlayerSettingFromDB(new PlayerSettingDBEntity("me") { music = false, fatFinger = true, EditNameCount = 2 });
        var settings = Data.clientLocalData;
        Assert.Equal((false, true, EBattelControlSimplifiedMode.TotalSimplified), (settings.music_on, settings.useFatFinger, settings.castCardSimplified));
        Assert.Equal("en", settings.playerLanguage);
        // The default of 7 is neither on nor off, so a 0 proves that loading the account's
        // settings also wrote them to the device.
        Assert.Equal(0, world.Device.Preferences.GetInt("m_music_on", 7));

        // EditNameCount is no setting of the device. It has to be carried over from the account's
        // former entity when the settings are written back.
        Data.fromServerData.playerData.playerSetting = new PlayerSettingDBEntity("me") { EditNameCount = 2 };
        settings.showDestination = false;
        var isKnown = false;
        Data.UpdatePlayerSettingToServer(() => isKnown = true);
        var stored = Data.fromServerData.playerData.playerSetting;
        Assert.Equal((true, "me", 2, false, true), (isKnown, stored.PlayerKey, stored.EditNameCount, stored.showDestination, stored.fatFinger));
    }

    [Fact]
    public void OnlyOwnDeedsCountForMissions()
    {
        Data.fromServerData.playerData.playerDBEntity!.PlayerKey = "me";
        Data.OnMissionProgress("other", EMissionRuleType.UseCard_Any, 1, "None");
        Data.OnMissionProgress("me", EMissionRuleType.UseCard_Any, 2, "None");
        // Only the second call has the player's own key, so the count is 2 and not 3.
        Assert.Equal(2, Data.fromServerData.playerData.missionController!.GetFullMissionProgress()[EMissionRuleType.UseCard_Any]["None"]);
    }

    [Fact]
    public void ReplaysOutlastTheLogin()
    {
        var server = Data.fromServerData;
        server.replayList[3] = new SimpleBattleReplay();
        server.notVerifyDeck.Add(new DeckDBEntity());
        // Clearing removes the login and the unconfirmed decks, but must keep the replays.
        server.Clear();
        Assert.Null(server.playerData.loginData);
        Assert.Empty(server.notVerifyDeck);
        Assert.Single(server.replayList);
    }
}
