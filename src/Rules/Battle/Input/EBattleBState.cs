namespace ZarnGame;

/// <summary>What the lower part of the battle screen waits for; a card lists the steps of its casting with these.</summary>
public enum EBattleBState
{
    None = 0,
    StartGame = 1,
    GameOver = 20,
    PlayerBlock = 25,
    PlayerIdle = 100,
    Card_General = 101,
    CardNoMana = 110,
    CardDistance = 120,
    CardArea = 130,
    ChooseCharacter = 140,
    GeneralChooseCharacter = 150,
    CardSpec_RemoteDice = 191,
    CardSpec_Reconstruction = 192,
    ChooseCharacterOverHead = 195,
    CardSpec_RemoteDiceNew = 196,
    EnemyIdle = 201,
}
