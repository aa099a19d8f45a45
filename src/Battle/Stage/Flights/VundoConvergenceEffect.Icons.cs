/*
 * Turns a kind and an amount into the number of icons to fly and the sprite and trail they wear.
 * Both Choose overloads write the count field as a side effect and return the looks, so they have
 * to run before StartEffect, which takes its timing and its number of icons from count.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>What flies: each kind has its icon, its trail and an amount that one icon stands for.</summary>
public partial class VundoConvergenceEffect
{
    public Sprite? iconMana;
    public Sprite? iconHp;
    public Sprite? iconCash;
    public Sprite? iconDiamond;
    public Sprite? iconSoul;
    public Sprite? iconGachaTicket;
    public Sprite? iconExp;
    public Sprite? iconMission;
    public Sprite? iconTrophy;
    public Sprite? iconDamageMission;
    public Sprite? iconDonationPoint;
    public Sprite? iconPartyTrophy;
    public Sprite? iconPartyGachaTicket;

    /// <summary>The faces of a die, that of 1 first.</summary>
    public List<Sprite> iconDice = [];

    /// <summary>
    /// Without a trail material the icon's trail renderer is switched off.
    /// </summary>
    public Material? trailMana;
    public Material? trailHp;
    public Material? trailCash;
    public Material? trailDiamond;
    public Material? trailSoul;
    public Material? trailGachaTicket;
    public Material? trailMission;
    public Material? trailExp;
    public Material? trailTrophy;
    public Material? trailDamageMission;
    public Material? trailDonationPoint;
    public Material? trailPartyTrophy;
    public Material? trailPartyGachaTicket;
    /// <summary>
    /// Shared by emojis, profile photos and skins, which have no icon here; their picture comes
    /// from the caller's override.
    /// </summary>
    public Material? trailSkin;

    /// <summary>
    /// Whole division, then kept between 1 and the limit: with 100 per icon, 250 gives 2 icons, 30
    /// still gives 1, and 5000 gives 20 rather than 50.
    /// </summary>
    private static int Share(int amount, int perIcon, int most = MAXPARTICLECOUNT) => Math.Clamp(amount / perIcon, 1, most);

    /// <summary>
    /// For DiceControl the amount is the face and not a quantity: 3 picks iconDice[2], and a face
    /// outside the list yields no sprite. A kind that is not listed leaves count alone, which is 0
    /// on a new flight, so no icon is made unless the caller sets it.
    /// </summary>
    private (Sprite?, Material?) Choose(EWordType kind, int amount, int lifePerIcon)
    {
        (count, var icon, var trail) = kind switch
        {
            EWordType.HP_Add => (Share(amount, lifePerIcon), iconHp, trailHp),
            EWordType.Mana_Add => (Share(amount, 5), iconMana, trailMana),
            EWordType.DiceControl => (1, iconDice.ElementAtOrDefault(amount - 1), trailMana),
            _ => (count, null, null),
        };
        return (icon, trail);
    }

    /// <summary>
    /// Kinds with a limit of 10 reach it early: 15 trophies fly as 10 icons, but 15 diamonds as 15.
    /// </summary>
    private (Sprite?, Material?) Choose(FinalRewardType kind, int amount)
    {
        (count, var icon, var trail) = kind switch
        {
            FinalRewardType.Money => (Share(amount, 100), iconCash, trailCash),
            FinalRewardType.Diamond => (Share(amount, 1), iconDiamond, trailDiamond),
            FinalRewardType.MissionPoint => (Share(amount, 1), iconMission, trailMission),
            FinalRewardType.Emoji or FinalRewardType.ProfilePhoto or FinalRewardType.CharacterSkin or FinalRewardType.DiceSkin => (1, null, trailSkin),
            FinalRewardType.Experience or FinalRewardType.PlayerItem => (Share(amount, 1), iconExp, trailExp),
            FinalRewardType.Soul => (Share(amount, 1), iconSoul, trailSoul),
            FinalRewardType.DamageMissionPoint => (Share(amount, 1), iconDamageMission, trailDamageMission),
            FinalRewardType.Trophy => (Share(amount, 1, most: 10), iconTrophy, trailTrophy),
            FinalRewardType.DonationPoint => (Share(amount, 1, most: 10), iconDonationPoint, trailDonationPoint),
            FinalRewardType.GachaTicket => (Share(amount, 1), iconGachaTicket, trailGachaTicket),
            FinalRewardType.PartyNightTrophy => (Share(amount, 1, most: 10), iconPartyTrophy, trailPartyTrophy),
            FinalRewardType.PartyNightGachaTicket => (Share(amount, 10), iconPartyGachaTicket, trailPartyGachaTicket),
            _ => (count, null, null),
        };
        return (icon, trail);
    }
}
