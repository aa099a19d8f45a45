/*
 * Describes something to be shown or heard, without defining any change to the battle model. Each
 * constructor fills the fields of one kind of performance and leaves the others at their defaults,
 * so a reader has to tell the kinds apart by what is set. PlayerShowExtension and
 * SlotShowExtension build the common kinds from a player or a slot.
 */
using System.Numerics;

namespace ZarnGame;

/// <summary>A character's voice and gesture, an effect at a place, or a bare sound: whichever its constructor filled in.</summary>
public class PerformanceDA : DisplayActionBase
{
    public int characterID;
    /// <summary>
    /// The performing player, or the player below the effect if it is shown above a head.
    /// Constructors that concern no player leave it at 0, which is also the first player's index.
    /// </summary>
    public int casterIndex;
    /// <summary>A <see cref="CharacterEvent"/>'s name.</summary>
    public string trigger = "";
    public string? effectName;
    public IReadOnlyList<MapGridSlot> slots = [];
    public float pos_x;
    public float pos_y;
    public float pos_z;
    /// <summary>
    /// Stays NONE for slot effects, character performances and bare trigger events; these are
    /// recognised by their other fields.
    /// </summary>
    public EPerformanceType performanceType;
    public bool withTrigger;
    public Vector3 offsetForAboveHead;
    public TriggerEvent triggerEvent = TriggerEvent.NONE;
    public bool waitAnimFinish = true;
    public int AddSortingOrder;

    /// <summary>An effect at a position of the board.</summary>
    public PerformanceDA(string effectName, float x, float y, float z)
    {
        this.effectName = effectName;
        pos_x = x;
        pos_y = y;
        pos_z = z;
        performanceType = EPerformanceType.Wonder;
    }

    /// <summary>
    /// Leaves effectName null and performanceType NONE: the trigger event is all it carries.
    /// </summary>
    public PerformanceDA(TriggerEvent triggerEvent) => this.triggerEvent = triggerEvent;

    /// <summary>An effect on slots.</summary>
    public PerformanceDA(string effectName, IReadOnlyList<MapGridSlot> slots, bool useFirstOneAsTrigger, bool waitAnimFinish, int AddSortingOrder)
    {
        this.effectName = effectName;
        this.slots = slots;
        // SlotShowExtension sets it when the battle should go on at the effect's own signal and
        // not at its end.
        withTrigger = useFirstOneAsTrigger;
        this.waitAnimFinish = waitAnimFinish;
        this.AddSortingOrder = AddSortingOrder;
    }

    /// <summary>A character's performance.</summary>
    public PerformanceDA(int characterID, int casterIndex, string trigger, string? effectName)
    {
        this.characterID = characterID;
        this.casterIndex = casterIndex;
        this.trigger = trigger;
        this.effectName = effectName;
    }

    /// <summary>
    /// Stores the event by its name, so renaming a CharacterEvent changes the trigger text that is
    /// sent.
    /// </summary>
    public PerformanceDA(int characterID, int casterIndex, CharacterEvent characterEvent, string? effectName)
        : this(characterID, casterIndex, characterEvent.ToString(), effectName) { }

    /// <summary>An effect above a player.</summary>
    public PerformanceDA(string effectName, int targetIndex, bool withTrigger) : this(effectName, targetIndex, 0, 0, 0, withTrigger) { }

    public PerformanceDA(string effectName, int targetIndex, float offsetX, float offsetY, float offsetZ, bool withTrigger)
    {
        this.effectName = effectName;
        // The target takes the caster's field, as there is no separate one for it.
        casterIndex = targetIndex;
        offsetForAboveHead = new Vector3(offsetX, offsetY, offsetZ);
        this.withTrigger = withTrigger;
        performanceType = EPerformanceType.AbovePlayer;
    }

    /// <summary>
    /// Sets no position, slots or player, so the chosen type must be one that needs none of them,
    /// or the caller must fill them in afterwards.
    /// </summary>
    public PerformanceDA(string effectName, bool withTrigger, EPerformanceType performanceType)
    {
        this.effectName = effectName;
        this.withTrigger = withTrigger;
        this.performanceType = performanceType;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}

/// <summary>
/// Where an effect belongs. Constructors set Wonder and AbovePlayer themselves; the other values
/// must come from the caller, even for effects on slots.
/// </summary>
public enum EPerformanceType
{
    NONE = 0,
    Wonder = 1,
    AbovePlayer = 2,
    OnMapGridSlot = 3,
    FixPosOnMap = 4,
}
