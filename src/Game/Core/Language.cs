namespace Core;

public enum Language
{
    EN = 0,
    TR = 1,
    ES = 2,
    IT = 3,
    FR = 4,
    DE = 5,
    PT = 6,
    RU = 7,
    ZH = 8,
    JP = 9,
    KR = 10,
}
