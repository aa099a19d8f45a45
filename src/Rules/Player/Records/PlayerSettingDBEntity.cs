/*
 * Stores a player's settings for the interface, battle controls and sorting, along with a few
 * counters and last choices. The constructor with a key sets the starting values of a new player,
 * whereas the empty one leaves every switch off. ToString lists most of the settings by name for
 * reading.
 */
using System.Text;
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's settings, as the server keeps them for all of their devices.</summary>
[ProtoContract]
public class PlayerSettingDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public bool music { get; set; }
    [ProtoMember(40)] public bool voice { get; set; }
    [ProtoMember(50)] public bool sound_Fx { get; set; }
    [ProtoMember(60)] public bool SFX { get; set; }
    [ProtoMember(70)] public bool notification { get; set; }
    [ProtoMember(80)] public bool autoUpgradeWonder { get; set; }
    [ProtoMember(90)] public bool showDestination { get; set; }
    [ProtoMember(100)] public bool fatFinger { get; set; }
    [ProtoMember(110)] public bool castCardDirectly { get; set; }
    /// <summary>An <see cref="EBattelControlSimplifiedMode"/>.</summary>
    [ProtoMember(115)] public byte castCardSimplified { get; set; }
    [ProtoMember(120)] public string language { get; set; } = "";
    [ProtoMember(130)] public bool emojiMute { get; set; }
    [ProtoMember(140)] public bool cardDescComplicated { get; set; }
    [ProtoMember(150)] public int cardSortingMethod { get; set; }
    [ProtoMember(155)] public int charSortingMethod { get; set; }
    [ProtoMember(160)] public bool battleWonderDesc { get; set; }
    [ProtoMember(170)] public bool IsUsingHomeLandMap { get; set; }
    [ProtoMember(180)] public int UsingHomelandIndex { get; set; }
    [ProtoMember(190)] public int EditNameCount { get; set; }
    [ProtoMember(200)] public int lastPVEStorySeriesID { get; set; }
    [ProtoMember(210)] public bool showEnemyUseCardAnim { get; set; }
    [ProtoMember(220)] public bool showGridEffectAnim { get; set; }

    /// <summary>
    /// Marks that no language has been chosen yet. HasLanguage treats it like an empty text, so it
    /// must never be the name of a real language.
    /// </summary>
    private const string NoLanguage = "EMPTY";

    /// <summary>
    /// Sets no defaults, since protobuf-net by default doesn't write a false: a switch turned on
    /// here would come back on after the player had turned it off.
    /// </summary>
    public PlayerSettingDBEntity() { }

    /// <summary>The settings of a new player.</summary>
    public PlayerSettingDBEntity(string playerKey)
    {
        PlayerKey = playerKey;
        // Switches that aren't named in these two lines start as false, voice and
        // autoUpgradeWonder among them.
        music = sound_Fx = SFX = notification = true;
        showDestination = battleWonderDesc = showEnemyUseCardAnim = showGridEffectAnim = true;
        // The member is a byte, so the enum's value has to fit into 0 to 255.
        castCardSimplified = (byte)EBattelControlSimplifiedMode.TotalSimplified;
        language = NoLanguage;
    }

    /// <summary>The player has chosen one.</summary>
    public bool HasLanguage => language is not ("" or NoLanguage);

    /// <summary>
    /// One line for each setting, such as "music: True". The list is kept by hand, so a new member
    /// shows up only once it is added here; language, cardDescComplicated and EditNameCount are not
    /// in it.
    /// </summary>
    public override string ToString()
    {
        var text = new StringBuilder();
        Add(nameof(Key), Key);
        Add(nameof(PlayerKey), PlayerKey);
        Add(nameof(music), music);
        Add(nameof(voice), voice);
        Add(nameof(sound_Fx), sound_Fx);
        Add(nameof(SFX), SFX);
        Add(nameof(notification), notification);
        Add(nameof(autoUpgradeWonder), autoUpgradeWonder);
        Add(nameof(showDestination), showDestination);
        Add(nameof(fatFinger), fatFinger);
        Add(nameof(castCardDirectly), castCardDirectly);
        // Appears as a number, since the member is a byte and not the enum.
        Add(nameof(castCardSimplified), castCardSimplified);
        Add(nameof(emojiMute), emojiMute);
        Add(nameof(cardSortingMethod), cardSortingMethod);
        Add(nameof(charSortingMethod), charSortingMethod);
        Add(nameof(battleWonderDesc), battleWonderDesc);
        Add(nameof(IsUsingHomeLandMap), IsUsingHomeLandMap);
        Add(nameof(UsingHomelandIndex), UsingHomelandIndex);
        Add(nameof(lastPVEStorySeriesID), lastPVEStorySeriesID);
        Add(nameof(showEnemyUseCardAnim), showEnemyUseCardAnim);
        Add(nameof(showGridEffectAnim), showGridEffectAnim);
        return text.ToString();

        void Add(string name, object value) => text.Append($"{name}: {value}\n");
    }
}
