/*
 * Numbers the voices in blocks: 1011 to 1171 in steps of ten, 1301 to 1312 for names with a
 * suffix, then 1601 to 1604 and 4999. There is no member for 0, so a RoleId that was never set
 * names nobody.
 */
namespace ZarnGame.Ui;

/// <summary>Whose voice it is: the characters by their cards' ids.</summary>
public enum RoleId
{
    Zephine = 1011,
    Sorrel = 1021,
    Vyx = 1031,
    Dunmoor = 1041,
    Pimsy = 1051,
    LadyVostra = 1061,
    Harrowdel = 1071,
    Tobrick = 1081,
    Corvin = 1091,
    Tomaki = 1101,
    Korrinel = 1111,
    Dicewright = 1121,
    PrincessYlvane = 1131,
    OldFarrow = 1141,
    Pipkin = 1151,
    Fennick = 1161,
    SamuraiDorin = 1171,
    /// <summary>
    /// The number can't be computed from the name before the underscore: Corvin is 1091,
    /// Corvin_SpaceWarrior 1303.
    /// </summary>
    LadyVostra_Pirate = 1301,
    Dicewright_SuperDetector = 1302,
    Corvin_SpaceWarrior = 1303,
    OldFarrow_BattleFarmer = 1304,
    Sorrel_Wizzard = 1305,
    Vyx_SnowGirl = 1306,
    Tomaki_TechNinja = 1307,
    Harrowdel_Suit = 1308,
    Harrowdel_Gravos = 1309,
    Zephine_Demon = 1310,
    Korrinel_KungFu = 1311,
    Pipkin_Mafia = 1312,
    Marshalan = 1601,
    Nileva = 1602,
    QueenOrla = 1603,
    Presidor = 1604,

    /// <summary>What all have in common.</summary>
    Any = 4999,
}
