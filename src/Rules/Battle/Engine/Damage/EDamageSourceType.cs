/*
 * Tells what a damage or heal came from; hits in one list with equal caster and source count as a
 * single blow.
 */
namespace ZarnGame;

public enum EDamageSourceType
{
    Other = 0,
    CharacterSkill = 1,
    Spirit = 2,
    Missile = 3,
    Bomb = 4,
    Poison = 5,
    TrapFire = 6,
    TakeMoney = 7,
    TimeBomb = 8,
    Wonder = 9,
    Demon = 10,
    BlowUp = 11,
    Banana = 12,
    Freeze = 13,
    ReligiousDonation = 15,
    SunGun = 16,
    DirectDamage = 17,
    UseCard = 18,
    Cactus = 19,
    OtherDemon = 20,
    Chest = 21,
    TrafficAccident = 100,
    DiceControll = 101,
}
