/*
 * Checks the game's sounds by the AudioSource components that exist in a world without a screen. A
 * test calls Sounds, lets time pass with Wait or Step, and reads from Playing which sources there
 * are. The order matters, since a source that was stopped or replaced is looked for only after a
 * step or a wait.
 */
using Engine;

namespace ZarnGame;

public sealed class AudioTests : IDisposable
{
    private readonly HeadlessHost host = new();

    /// <summary>
    /// Asked for at each use and not kept, because one test destroys the manager and then needs the
    /// next one.
    /// </summary>
    private static AudioManager Sounds => AudioManager.Instance;

    /// <summary>
    /// Paused and muted sources are in it too, so an entry means that a source exists, not that it
    /// is heard.
    /// </summary>
    private List<AudioSource> Playing => [.. host.World.AllObjects().SelectMany(static thing => thing.GetComponents<AudioSource>())];

    public void Dispose() => host.Dispose();

    [Fact]
    public void WhatThePlayerSetHoldsForAllSoundsOfAChannelAndAfterARestart()
    {
        Sounds.PlayMusic("CakeIsLand_v3.2");
        Sounds.PlaySound(SoundEvent.ButtonClick);
        Sounds.SetVolume(EAudioType.Music, 0.5f);
        Sounds.SetMuteStaus(EAudioType.Music, true);
        Assert.Equal([(0.5f, true), (1, false)], Playing.Select(static source => (source.Volume, source.Mute)));

        var stored = host.World.Device.Preferences;
        // The 7 would come back if nothing were stored, so the 0 is a stored value: muted music is
        // kept as 0.
        Assert.Equal((0.5f, 0), (stored.GetFloat("Music_volumn"), stored.GetInt("Music_mute", 7)));
        // Takes the place of a restart. The next manager has only the stored preferences to go by,
        // and the voices, which nobody set, must not be muted.
        EngineObject.Destroy(Sounds.Object);
        host.Step();
        Assert.Equal((0.5f, true, false), (Sounds.GetVolume(EAudioType.Music), Sounds.GetMuteStaus(EAudioType.Music), Sounds.GetMuteStaus(EAudioType.Voice)));
    }

    [Fact]
    public void OnePieceOfMusicPlaysAtATime()
    {
        Sounds.PlayMusic("PipkinLand_v2.2", delay: 0.2f);
        Sounds.PlayMusic("CakeIsLand_v3.2", delay: 0.2f);
        // The second piece is asked for while the first still waits out its 0.2 seconds. After 0.4
        // only the later one may have begun.
        host.Wait(0.4);
        Assert.Equal("CakeIsLand_v3.2", Assert.Single(Playing).Clip!.Name);
        Sounds.PlayMusic("PipkinLand_v2.2");
        host.Step();
        Assert.Equal("PipkinLand_v2.2", Assert.Single(Playing).Clip!.Name);
    }

    [Fact]
    public void APieceThatIsAskedForAgainGoesOn()
    {
        Sounds.PlayMainMusic();
        host.Wait(1);
        Sounds.PlayMainMusic();
        var source = Assert.Single(Playing);
        // A piece that had started again would stand near 0 and not near 1.
        Assert.InRange(source.Time, 0.9f, 1.1f);

        Sounds.PlayEmptyMusic();
        host.Wait(1);
        // The silence pauses the source instead of removing it, so the same one can go on.
        Assert.True(source.IsPaused);
        Sounds.PlayMainMusic();
        Assert.Equal(source, Assert.Single(Playing));
        Assert.True(source.IsPlaying);

        Sounds.PlayMatchMusic();
        Sounds.PlayBattleMusic("");
        host.Wait(1);
        Sounds.PlayMainMusic();
        host.Step();
        // Two other pieces came between, yet the main one goes on near the second at which it was
        // left.
        Assert.InRange(Assert.Single(Playing).Time, 0.9f, 1.2f);
    }

    [Fact]
    public void TheLobbysPieceFollowsTheFanfareUnlessAnotherBattleHasBegun()
    {
        Sounds.PlayBattleOver(win: true);
        host.Wait(8);
        Assert.Equal("PipkinLand_v2.2", Assert.Single(Playing).Clip!.Name);

        Sounds.PlayBattleOver(win: false);
        host.Wait(1);
        // The battle begins one second into the fanfare. If the lobby's piece still followed, it
        // would replace the battle's within the next eight seconds.
        Sounds.PlayBattleMusic("");
        host.Wait(8);
        Assert.Equal("CakeIsLand_v3.2", Assert.Single(Playing).Clip!.Name);
    }

    [Fact]
    public void ASoundLivesAsLongAsItIsHeardAndARepeatedOneUntilItIsStopped()
    {
        var over = 0;
        Sounds.PlaySound("Coin", () => over++);
        Sounds.PlaySound("Step", loop: true);
        Sounds.PlaySound("Step", loop: true);
        // A name without a sound reports its end at once, so the count is 1 while the coin is
        // still heard and 2 after it.
        Sounds.PlaySound("no such sound", () => over++);
        Assert.Equal(1, over);
        host.Wait(3);
        Assert.Equal(2, over);
        // Step was asked for twice but repeats in one source only, and a single stop ends it.
        Assert.Equal("Step", Assert.Single(Playing).Clip!.Name);
        Sounds.StopSound("Step");
        host.Step();
        Assert.Empty(Playing);
    }

    [Fact]
    public void EqualSoundsInOneMomentAreOne()
    {
        for (var i = 0; i < 3; i++) Sounds.PlaySound("Explosion");
        host.Step();
        // One step after the first three this still counts as the same moment. The call after a
        // further 0.1 seconds does not, so there are two sources in the end.
        Sounds.PlaySound("Explosion");
        host.Step();
        Assert.Single(Playing);
        host.Wait(0.1);
        Sounds.PlaySound("Explosion");
        host.Step();
        Assert.Equal(2, Playing.Count);
    }

    [Fact]
    public void AFastReplayDoesNotCutSounds()
    {
        Clock.TimeScale = 4;
        Sounds.PlaySound("Explosion");
        // A sound lasts its full length in the host's time. If it followed the clock, it would be
        // gone after a quarter of that.
        host.Wait(GameSounds.Library.Find("Explosion")!.Length - 0.1);
        Assert.Single(Playing);
        host.Wait(0.2);
        Assert.Empty(Playing);
    }

    [Fact]
    public void WithoutTheFocusMusicIsSilentButTheGameCanCall()
    {
        Sounds.PlayMainMusic();
        Sounds.PlaySound(TriggerEvent.OwnTurn);
        host.World.TellFocus(false);
        Assert.Equal([true, false], Playing.Select(static source => source.Mute));
        Sounds.SetMuteStaus(EAudioType.SoundFx, true);
        host.World.TellFocus(true);
        // The music is heard again, while the effects keep the mute that was set without the
        // focus.
        Assert.Equal([false, true], Playing.Select(static source => source.Mute));
    }

    [Fact]
    public void AnEmojiCutsItsOwnSoundOnly()
    {
        // The second Coin replaces the first and leaves Step alone, so two sources remain and not
        // three.
        foreach (var name in new[] { "Coin", "Step", "Coin" })
        {
            Sounds.PlayEmojiSound(name);
            host.Step();
        }
        Assert.Equal(["Coin", "Step"], Playing.Select(static source => source.Clip!.Name).Order());
    }

    [Fact]
    public void EventsFindTheirSoundsAndCharactersTheirWords()
    {
        Assert.Equal("DiceThrow", AudioResource.GetSound(TriggerEvent.Dice)!.Name);
        Assert.Null(AudioResource.GetSound(TriggerEvent.NONE));
        // Goes through the whole enum, so an event that is added without a sound fails here.
        Assert.All(Enum.GetValues<SoundEvent>(), static sound => Assert.NotNull(AudioResource.GetSound(sound)));
        Assert.All(Enum.GetValues<RoleId>(), static role => Assert.NotNull(AudioResource.ReactionOf(role, CharacterEvent.Win)));
        // One role's folder is only the first part of its name and the other's is the whole name,
        // so the folder can't be had by cutting at the underscore.
        Assert.Equal(["Harrowdel/Hi", "Zephine_Demon/Hi"],
            new[] { RoleId.Harrowdel_Gravos, RoleId.Zephine_Demon }.Select(static role => AudioResource.GetRoleVoice(role, "Hi")));
    }
}
