/*
 * Turns a sound event or file name into a clip and plays it on a free AudioSource of this object.
 * Both PlaySound methods end in Play, which also arranges the onFinish callback. Instance creates
 * the manager on first use, and OnCreated registers it for the thread.
 */
using Engine;

namespace ZarnGame;

/// <summary>Plays the sounds of the interface, several at once.</summary>
public partial class AudioManager : Component
{
    // A world lives on one thread, and several may live side by side.
    [ThreadStatic] private static AudioManager? current;

    /// <summary>
    /// The object outlives scene changes, so sounds and pending callbacks aren't cut off by one.
    /// </summary>
    public static AudioManager Instance =>
        current == null ? new SceneObject(nameof(AudioManager)) { KeepOnSceneChange = true }.AddComponent<AudioManager>() : current;

    public void PlaySound(SoundEvent sound, bool loop = false, Action? onFinish = null) => Play(NameOf(sound), loop, onFinish);

    /// <summary>Plays a file of content/sounds once. A missing one is silent.</summary>
    public void PlaySound(string name, Action? onFinish = null) => Play(name, loop: false, onFinish);

    protected override void OnCreated() => current = this;

    /// <summary>
    /// Events not named here sound like a button press.
    /// </summary>
    private static string NameOf(SoundEvent sound) => sound switch
    {
        SoundEvent.TabClick or SoundEvent.PageClick => "TabSwitch",
        SoundEvent.ChestFirstOpen or SoundEvent.ChestFinish => "ChestOpen",
        SoundEvent.ChestSingleGet => "CardReveal",
        SoundEvent.ChestValueChanging or SoundEvent.LevelUpOneValue => "Coin",
        SoundEvent.LevelUpStart => "LevelUp",
        _ => "ButtonPress",
    };

    private void Play(string name, bool loop, Action? onFinish)
    {
        if (StaticDataGetter.FindAsset<SoundClip>("Audio/Sound/", name) is not { } clip)
        {
            // Without a clip the callback runs at once, so that nobody waits for a silent sound.
            onFinish?.Invoke();
            return;
        }
        // Sources are reused once idle, so their number grows only to the most sounds played
        // together.
        var source = Object.GetComponents<AudioSource>().Find(static source => !source.IsPlaying);
        if (source == null) source = Object.AddComponent<AudioSource>();
        source.Clip = clip;
        source.Loop = loop;
        source.Play();
        // Counted from the clip's length, not from the source: a looping clip of 2 seconds calls
        // back once, after 2 seconds.
        if (onFinish is not null) StartRoutine(CallAfter(clip.Length, onFinish));
    }

    private static System.Collections.IEnumerator CallAfter(float seconds, Action call)
    {
        yield return Wait.RealSeconds(seconds);
        call();
    }
}
